import { Path, Svg } from 'react-native-svg';
import type { IconComponent, IconProps } from '../../core/theme/icon';

const GRID = '0 0 24 24';

/** An icon of lines, on the same grid and with the same round ends as the icons of the library. */
export function lineIcon(...lines: string[]): IconComponent {
  return ({ width = 24, height = 24, stroke = 'currentColor', strokeWidth = 2, fill = 'none', style }: IconProps) => (
    <Svg aria-hidden width={width} height={height} viewBox={GRID} fill={fill} style={style}>
      {lines.map((line) => (
        <Path
          key={line}
          d={line}
          stroke={stroke}
          strokeWidth={strokeWidth}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      ))}
    </Svg>
  );
}

/** A filled form; an outline inside another one is a hole. It takes the line colour where it gets no other. */
export function solidIcon(form: string): IconComponent {
  return ({ width = 24, height = 24, stroke = 'currentColor', fill = stroke, style }: IconProps) => (
    <Svg aria-hidden width={width} height={height} viewBox={GRID} style={style}>
      <Path d={form} fill={fill} fillRule="evenodd" />
    </Svg>
  );
}

/** A surface that is stretched to the box it is given. */
export function stretchedShape(form: string, width: number, height: number): IconComponent {
  return (props: IconProps) => (
    <Svg
      aria-hidden
      width={props.width ?? width}
      height={props.height ?? height}
      viewBox={`0 0 ${width} ${height}`}
      preserveAspectRatio="none"
      style={props.style}
    >
      <Path d={form} fill={props.fill ?? props.stroke ?? 'currentColor'} />
    </Svg>
  );
}

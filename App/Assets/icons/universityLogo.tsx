/*
 * Builds one drawing in four fixed pairs of colour and default size. The colour is settled when
 * the component is made, so a `fill` or `stroke` in the props has no effect.
 */
import { Circle, Path, Svg } from 'react-native-svg';
import type { IconComponent, IconProps } from '../../core/theme/icon';

/** The university's portico in one colour, its clock in amber. */
function universityLogo(color: string, size: number): IconComponent {
  // The default box is square but the drawing is 64 by 58: at 96 it is scaled by 1.5 to a height
  // of 87, which leaves 4.5 free above and below.
  return ({ width = size, height = size, style }: IconProps) => (
    <Svg aria-hidden width={width} height={height} viewBox="0 0 64 58" style={style}>
      <Path d="M32 2 60 17.2A2.7 2.7 0 0 1 58.7 22.3H5.3A2.7 2.7 0 0 1 4 17.2z" fill={color} />
      <Path
        d="M13 27h4q2 0 2 2v15q0 2-2 2h-4q-2 0-2-2V29q0-2 2-2zM30 27h4q2 0 2 2v15q0 2-2 2h-4q-2 0-2-2V29q0-2 2-2zM47 27h4q2 0 2 2v15q0 2-2 2h-4q-2 0-2-2V29q0-2 2-2z"
        fill={color}
      />
      <Path d="M6 49.5h52a3.6 3.6 0 0 1 0 7.2H6a3.6 3.6 0 0 1 0-7.2z" fill={color} />
      <Circle cx={32} cy={14} r={3.5} fill="#f5b333" />
    </Svg>
  );
}

export const universityMenuLogo = universityLogo('#ffffff', 30);
export const universityLoginLogoWhite = universityLogo('#ffffff', 96);
export const universityFooterLogo = universityLogo('#1f6b8c', 56);
export const universityFooterLogoDark = universityLogo('#dfe7ec', 56);

import { useDeferredValue } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { parse, SvgAst } from 'react-native-svg';
import { useTheme } from '../../core/theme/ThemeProvider';
import { useAfterPaint } from '../hooks/useAfterPaint';

const styles = StyleSheet.create({ drawing: { flexShrink: 0 } });

export interface ScreenPatternProps {
  /** Gives the text of an SVG document. */
  draw: (color?: string) => string;
  color?: string;
  backgroundColor?: string;
}

let lastRead: { text: string; drawing: ReturnType<typeof parse> } | undefined;

/** Most screens have the same drawing, and a rendering that had to give way to others begins anew: it is read only once. */
function readDrawing(text: string) {
  if (lastRead?.text !== text) lastRead = { text, drawing: parse(text) };
  return lastRead.drawing;
}

/**
 * A faint drawing behind a screen's content, at the size of the whole window. Its hundreds of shapes take a phone long, and
 * so wait for whatever else the screen has to do.
 */
export function ScreenPattern({ draw, color, backgroundColor }: ScreenPatternProps) {
  const { dimensions } = useTheme().theme;
  const { width, height } = useWindowDimensions();
  const isDue = useDeferredValue(useAfterPaint());
  return (
    <View aria-hidden style={[StyleSheet.absoluteFill, { backgroundColor, overflow: 'hidden' }]}>
      {isDue && (
        <SvgAst
          ast={readDrawing(draw(color))}
          override={{
            width,
            height,
            viewBox: `0 0 ${width} ${height}`,
            strokeWidth: dimensions.icons_stroke_width_medium,
            style: styles.drawing,
          }}
        />
      )}
    </View>
  );
}

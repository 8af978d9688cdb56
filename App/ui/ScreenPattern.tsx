/*
 * Renders an SVG text as a decoration that fills its parent and is hidden from screen readers.
 */
import { Dimensions, StyleSheet, View } from 'react-native';
import { SvgXml } from 'react-native-svg';
import { useTheme } from '../core/theme/ThemeProvider';

/**
 * Measured once, when the module loads, and used for every pattern after that.
 */
const { width, height } = Dimensions.get('screen');

/**
 * Keeps the drawing at full screen size in a smaller parent, which cuts off the rest. As the view
 * box has the same size, nothing is scaled: on a 400 by 800 screen one unit of the drawing is one
 * layout unit.
 */
const styles = StyleSheet.create({ drawing: { flexShrink: 0 } });

/** A faint drawing behind a screen's content, at the size of the whole screen. */
export function ScreenPattern({ xml, backgroundColor }: { xml: string; backgroundColor?: string }) {
  const { dimensions } = useTheme().theme;
  return (
    <View aria-hidden style={[StyleSheet.absoluteFill, { backgroundColor, overflow: 'hidden' }]}>
      <SvgXml
        xml={xml}
        override={{
          width,
          height,
          viewBox: `0 0 ${width} ${height}`,
          strokeWidth: dimensions.icons_stroke_width_medium,
          style: styles.drawing,
        }}
      />
    </View>
  );
}

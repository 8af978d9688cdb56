import { useDeferredValue } from 'react';
import { Dimensions, StyleSheet, View } from 'react-native';
import type { ScreenPatternProps } from './ScreenPattern';

const { width, height } = Dimensions.get('screen');
const size = `width="${width}" height="${height}" viewBox="0 0 ${width} ${height}"`;

const addresses = new Map<string, string>();

/** The browser draws a picture once for all screens that show its address. */
function addressOf(xml: string): string {
  const picture = () => new Blob([xml.replace(/viewBox="[^"]*"/, size)], { type: 'image/svg+xml' });
  const address = addresses.get(xml) ?? URL.createObjectURL(picture());
  addresses.set(xml, address);
  return address;
}

/** The drawing as one picture: its hundreds of shapes would each become an element of the page. */
export function ScreenPattern({ draw, color, backgroundColor }: ScreenPatternProps) {
  const isDue = useDeferredValue(true, false);
  return (
    <View aria-hidden style={[StyleSheet.absoluteFill, { backgroundColor, overflow: 'hidden' }]}>
      {isDue && <img src={addressOf(draw(color))} alt="" width={width} height={height} style={{ flexShrink: 0 }} />}
    </View>
  );
}

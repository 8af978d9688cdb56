import { useMemo } from 'react';
import { Dimensions, StyleSheet, View } from 'react-native';

const { width, height } = Dimensions.get('screen');
const sizes = `width="${width}" height="${height}" viewBox="0 0 ${width} ${height}"`;

/** The drawing as one picture: its hundreds of shapes would each become an element of the page. */
export function ScreenPattern({ xml, backgroundColor }: { xml: string; backgroundColor?: string }) {
  const picture = useMemo(() => {
    const text = xml.replace(/viewBox="[^"]*"/, sizes);
    return `data:image/svg+xml,${encodeURIComponent(text)}`;
  }, [xml]);
  return (
    <View aria-hidden style={[StyleSheet.absoluteFill, { backgroundColor, overflow: 'hidden' }]}>
      <img src={picture} alt="" width={width} height={height} style={{ flexShrink: 0 }} />
    </View>
  );
}

import { StyleSheet, View } from 'react-native';
import { useAfterPaint } from '../hooks/useAfterPaint';
import type { ScreenPatternProps } from './ScreenPattern';

const pictures: (Pick<ScreenPatternProps, 'draw' | 'color'> & { address: string })[] = [];

const findPicture = (draw: ScreenPatternProps['draw'], color?: string) =>
  pictures.find((picture) => picture.draw === draw && picture.color === color);

/** The browser draws a picture once for all screens that show its address. */
function makePicture(draw: ScreenPatternProps['draw'], color?: string) {
  // Without a view box it is as large as the window lets it be, and never scaled.
  const xml = draw(color).replace(/viewBox="[^"]*"/, '');
  const picture = { draw, color, address: URL.createObjectURL(new Blob([xml], { type: 'image/svg+xml' })) };
  pictures.push(picture);
  return picture;
}

/** The drawing as one picture: its hundreds of shapes would each become an element of the page. */
export function ScreenPattern({ draw, color, backgroundColor }: ScreenPatternProps) {
  const isPainted = useAfterPaint();
  const picture = findPicture(draw, color) ?? (isPainted ? makePicture(draw, color) : undefined);
  return (
    <View aria-hidden style={[StyleSheet.absoluteFill, { backgroundColor, overflow: 'hidden' }]}>
      {picture && <img src={picture.address} alt="" style={{ width: '100%', height: '100%' }} />}
    </View>
  );
}

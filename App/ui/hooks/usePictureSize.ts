import { useWindowDimensions } from 'react-native';

const SHARE_OF_WIDTH = 0.75;
/** On a phone held sideways the text below the picture has to fit as well. */
const SHARE_OF_HEIGHT = 0.4;

/** The side of the one large picture of a page. */
export function usePictureSize(): number {
  const { width, height } = useWindowDimensions();
  return Math.min(width * SHARE_OF_WIDTH, height * SHARE_OF_HEIGHT);
}

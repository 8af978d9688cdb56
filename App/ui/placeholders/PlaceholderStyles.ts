import { type DimensionValue, StyleSheet, type ViewStyle } from 'react-native';
import type { Theme } from '../../core/theme/Theme';

const LINE_HEIGHT = 14;
const RADIUS = 4;

/** The shapes that stand where a card's content will be. */
export const PlaceholderStyles = ({ colors, dimensions }: Theme) => {
  const gap = dimensions.margin_s / 2;
  const shape = { backgroundColor: colors.general_3, borderRadius: RADIUS };
  const percent = (fraction: number): DimensionValue => `${fraction * 100}%`;
  return {
    getLine: (fraction = 1): ViewStyle => ({
      ...shape,
      height: LINE_HEIGHT,
      width: percent(fraction),
      marginVertical: gap,
    }),
    getImage: (height: number): ViewStyle => ({ ...shape, height, width: '100%' }),
    getPhotoView: (size: number = dimensions.image_s): ViewStyle => ({
      ...shape,
      width: size,
      height: size,
      borderRadius: size / 2,
      marginRight: dimensions.margin_s,
    }),
    getButton: (width: number): ViewStyle => ({ ...shape, width, height: dimensions.icon_size }),
    // The outer margins of the first and the last line are taken back, so that the lines end flush with the block.
    ...StyleSheet.create({
      button: { alignItems: 'center', justifyContent: 'center' },
      container: { flex: 1, marginVertical: -gap, justifyContent: 'space-between' },
      smallContainer: { flex: 1, marginVertical: -gap, justifyContent: 'flex-start' },
      topImageContent: {
        flex: 1,
        marginTop: dimensions.margin_s - gap,
        marginBottom: -gap,
        justifyContent: 'space-between',
      },
    }),
  };
};

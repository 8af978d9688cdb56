/*
 * Stands in for a card with a picture on top: a block as wide as the card, then one line and a
 * group of three, all pulsing together.
 */
import { StyleSheet, View } from 'react-native';
import { useTheme } from '../../core/theme/ThemeProvider';
import { useStyles } from '../../core/theme/useStyles';
import { PlaceholderLines } from './PlaceholderLines';
import { PlaceholderStyles } from './PlaceholderStyles';
import { Skeleton } from './Skeleton';

const fill = StyleSheet.create({ card: { flex: 1 } });

export function TopImagePlaceholder() {
  const { dimensions } = useTheme().theme;
  const styles = useStyles(PlaceholderStyles);
  // The first line lies `margin_s` below the image: half comes from the line's own margin, the
  // rest from `topImageContent`.
  return (
    <Skeleton style={fill.card} testID="TopImagePlaceholder">
      <View style={styles.getImage(dimensions.image_m - dimensions.margin_m)} />
      <View style={styles.topImageContent}>
        <PlaceholderLines fractions={[1]} />
        <PlaceholderLines fractions={[0.4, 1, 0.8]} />
      </View>
    </Skeleton>
  );
}

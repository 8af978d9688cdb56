import { View } from 'react-native';
import { useStyles } from '../../core/theme/useStyles';
import { PlaceholderStyles } from './PlaceholderStyles';

/** Lines in place of a text, each as wide as its fraction of the block. */
export function PlaceholderLines({ fractions }: { fractions: readonly number[] }) {
  const styles = useStyles(PlaceholderStyles);
  return (
    <View>
      {fractions.map((fraction, index) => (
        <View key={index} style={styles.getLine(fraction)} />
      ))}
    </View>
  );
}

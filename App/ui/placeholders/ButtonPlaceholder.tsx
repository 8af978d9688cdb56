import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useTheme } from '../../core/theme/ThemeProvider';
import { useStyles } from '../../core/theme/useStyles';
import { PlaceholderStyles } from './PlaceholderStyles';
import { Skeleton } from './Skeleton';

interface ButtonPlaceholderProps {
  /** The button will have one beside its icon. */
  hasLabel?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Stands where a button will be, as long as it isn't known whether there is one. */
export function ButtonPlaceholder({ hasLabel, style }: ButtonPlaceholderProps) {
  const { dimensions } = useTheme().theme;
  const styles = useStyles(PlaceholderStyles);
  return (
    <View style={[styles.button, style]} testID="ButtonPlaceholder">
      <Skeleton>
        <View style={styles.getButton(hasLabel ? dimensions.image_s : dimensions.icon_size)} />
      </Skeleton>
    </View>
  );
}

/*
 * Pulses a round shape where a photo will be, as large as `DefaultPhoto` is by default when no
 * `size` is given.
 */
import { View } from 'react-native';
import { useStyles } from '../../core/theme/useStyles';
import { PlaceholderStyles } from './PlaceholderStyles';
import { Skeleton } from './Skeleton';

export function PhotoPlaceholder({ size }: { size?: number }) {
  const styles = useStyles(PlaceholderStyles);
  return (
    <Skeleton testID="PhotoPlaceholder">
      <View style={styles.getPhotoView(size)} />
    </Skeleton>
  );
}

import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { parseUrl } from '../../../core/DateUtils';
import { WebPage } from '../../../platform/WebPage';

interface VideoViewProps {
  /** The address of the video's page. */
  source: string;
  title?: string;
  style?: StyleProp<ViewStyle>;
}

const styles = StyleSheet.create({ frame: { aspectRatio: 16 / 9, overflow: 'hidden' }, page: { flex: 1 } });

export function VideoView({ source, title, style }: VideoViewProps) {
  const address = parseUrl(source.trim());
  // An address of another kind could run in the app itself.
  if (!/^https?:\/\//i.test(address)) return null;
  return (
    <View style={[styles.frame, style]}>
      <WebPage address={address} title={title} style={styles.page} />
    </View>
  );
}

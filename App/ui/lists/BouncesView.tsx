import { Platform, StyleSheet, View } from 'react-native';
import { useTheme } from '../../core/theme/ThemeProvider';

export interface BouncesViewProps {
  isFooter?: boolean;
  /** The colour under the end of the content; above its start it is the header's. */
  colorFooter?: string;
}

const HEIGHT = 1000;

const styles = StyleSheet.create({
  block: { position: 'absolute', left: 0, right: 0, height: HEIGHT },
  top: { top: -HEIGHT },
  bottom: { bottom: -HEIGHT },
});

/** Colours the gap that iOS shows when a list is pulled beyond its ends. */
export function BouncesView({ isFooter, colorFooter }: BouncesViewProps) {
  const { colors } = useTheme().theme;
  if (Platform.OS !== 'ios') return null;
  return (
    <View
      style={[
        styles.block,
        isFooter ? styles.bottom : styles.top,
        { backgroundColor: isFooter ? colorFooter : colors.primary },
      ]}
      testID="bouncesViewTestId"
    />
  );
}

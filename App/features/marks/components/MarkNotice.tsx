import { StyleSheet } from 'react-native';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { StatusBox } from '../../../ui/indicators/StatusBox';

const styles = StyleSheet.create({ box: { marginBottom: 0 } });

/** What a student has to know about a mark, on the colour of warnings. */
export function MarkNotice({ label }: { label: string }) {
  const { colors, images } = useTheme().theme;
  return (
    <StatusBox
      label={label}
      color={colors.warning}
      textColor={colors.warning_text}
      icon={images.transportNotice}
      style={styles.box}
    />
  );
}

import { StyleSheet } from 'react-native';
import { readableColor } from '../../core/theme/readableColor';
import type { Theme } from '../../core/theme/Theme';
import { useTheme } from '../../core/theme/ThemeProvider';
import { useStyles } from '../../core/theme/useStyles';
import { FullButton } from '../../ui/buttons/FullButton';
import { ThemeIcon } from '../../ui/pictures/ThemeIcon';
import type { LoginOption } from './getLoginTypesMapping';

const getStyles = ({ dimensions }: Theme) =>
  StyleSheet.create({
    content: {
      height: 'auto',
      minHeight: dimensions.size_56,
      justifyContent: 'flex-start',
      paddingHorizontal: dimensions.margin_m,
      paddingVertical: dimensions.margin_s,
    },
    title: { flex: 1, textAlign: 'left' },
  });

export function LoginButton({ option: { icon, title }, onPress }: { option: LoginOption; onPress: () => void }) {
  const { colors, fonts } = useTheme().theme;
  const styles = useStyles(getStyles);
  return (
    <FullButton
      title={title}
      onPress={onPress}
      useTransparentStyle
      whiteOpacity
      accessibilityHeader
      iconComponent={icon && <ThemeIcon icon={icon} color={readableColor(colors.white, colors.primary)} />}
      contentStyle={styles.content}
      labelStyle={[fonts.mediumRegular, styles.title]}
    />
  );
}

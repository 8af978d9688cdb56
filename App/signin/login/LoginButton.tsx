import { StyleSheet } from 'react-native';
import type { Theme } from '../../core/theme/Theme';
import { useTheme } from '../../core/theme/ThemeProvider';
import { useStyles } from '../../core/theme/useStyles';
import { FullButton } from '../../ui/FullButton';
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

export function LoginButton({ option: { icon: Icon, title }, onPress }: { option: LoginOption; onPress: () => void }) {
  const { colors, dimensions, fonts } = useTheme().theme;
  const styles = useStyles(getStyles);
  return (
    <FullButton
      title={title}
      onPress={onPress}
      useTransparentStyle
      whiteOpacity
      accessibilityHeader
      iconComponent={
        Icon && (
          <Icon
            width={dimensions.icon_size}
            height={dimensions.icon_size}
            stroke={colors.white}
            strokeWidth={dimensions.icons_stroke_width}
          />
        )
      }
      contentStyle={styles.content}
      labelStyle={[fonts.mediumRegular, styles.title]}
    />
  );
}

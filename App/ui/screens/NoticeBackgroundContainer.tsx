/*
 * Lays the notice drawing behind its children, in the university's colour on the general
 * background. The drawing comes first and is positioned absolutely, so the content lies over it
 * and keeps the whole space.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { noticeBackgroundSvg } from '../../Assets/noticeBackgroundSvg';
import { useTheme } from '../../core/theme/ThemeProvider';
import { ScreenPattern } from './ScreenPattern';

const styles = StyleSheet.create({ container: { flex: 1 } });

export function NoticeBackgroundContainer({ children, style }: { children?: ReactNode; style?: StyleProp<ViewStyle> }) {
  const { colors } = useTheme().theme;
  return (
    <View style={[styles.container, style]}>
      <ScreenPattern draw={noticeBackgroundSvg} color={colors.primary} backgroundColor={colors.general_background} />
      {children}
    </View>
  );
}

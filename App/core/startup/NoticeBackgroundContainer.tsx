/*
 * Lays a pattern in the theme's primary colour behind its children and fills the available space.
 * The caller's style comes last, so it can override that.
 */
import { type ReactNode, useMemo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { noticeBackgroundSvg } from '../../Assets/noticeBackgroundSvg';
import { ScreenPattern } from '../../ui/ScreenPattern';
import { useTheme } from '../theme/ThemeProvider';

const styles = StyleSheet.create({ container: { flex: 1 } });

export function NoticeBackgroundContainer({ children, style }: { children?: ReactNode; style?: StyleProp<ViewStyle> }) {
  const { colors } = useTheme().theme;
  // The SVG text is built again only when the primary colour changes, not on each render.
  const xml = useMemo(() => noticeBackgroundSvg(colors.primary), [colors.primary]);
  return (
    <View style={[styles.container, style]}>
      <ScreenPattern xml={xml} backgroundColor={colors.general_background} />
      {children}
    </View>
  );
}

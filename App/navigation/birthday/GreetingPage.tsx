/*
 * Frames the birthday pages in one full-screen scroll view. The header lies inside it, so it
 * scrolls away together with the title and the content of the page. The way home is a hook of its
 * own, because BirthdayScreen needs it for its button as well.
 */
import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text } from 'react-native';
import { ScreenCodes } from '../../core/screenCodes';
import type { Theme } from '../../core/theme/Theme';
import { useStyles } from '../../core/theme/useStyles';
import { TransparentHeader } from '../../ui/headers/TransparentHeader';
import { BouncesView } from '../../ui/lists/BouncesView';
import { ScreenView } from '../../ui/screens/ScreenView';

/**
 * `flexGrow` stretches short content to the height of the screen, and longer content can still
 * outgrow it and scroll.
 */
const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    content: { flexGrow: 1, paddingBottom: dimensions.margin_xxl },
    title: {
      ...fonts.titiliumweb_bold_26,
      color: colors.general_1,
      textAlign: 'center',
      marginHorizontal: dimensions.margin_l,
      marginBottom: dimensions.margin_m,
    },
  });

/**
 * It calls a hook itself, so it must run during the render; the function it returns is what goes
 * to a press handler.
 */
export function useGoHome(): () => void {
  const navigation = useNavigation();
  return () => navigation.navigate(ScreenCodes.core.home);
}

/** What both birthday pages share: a cross that leads home, and a large title. */
export function GreetingPage({ title, children }: { title: string; children: ReactNode }) {
  const styles = useStyles(getStyles);
  return (
    <ScreenView fullScreen>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <BouncesView />
        <TransparentHeader close goBack={useGoHome()} />
        <Text style={styles.title} accessibilityRole="header">
          {title}
        </Text>
        {children}
      </ScrollView>
    </ScreenView>
  );
}

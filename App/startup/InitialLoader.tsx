/*
 * Draws the full-screen picture that fills the time of start-up. The build decides between two
 * variants: an SDK build shows an animation in the theme's secondary colour, the others show
 * either a spinner or an animation with a text. Both take their styles from the same theme-based
 * sheet, so they share background and centring.
 */
import { StyleSheet, Text, View } from 'react-native';
import { t } from '../core/i18n/Translator';
import type { Theme } from '../core/theme/Theme';
import { useTheme } from '../core/theme/ThemeProvider';
import { useStyles } from '../core/theme/useStyles';
import { BuildConfig } from '../platform/BuildConfig';
import { Loading } from '../ui/messages/Loading';
import { LottieAnimation } from '../ui/pictures/LottieAnimation';

/**
 * The label's bottom is a share of the height of the screen view: on one 800 points high it ends
 * 136 points above the edge.
 */
const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    screen: {
      ...StyleSheet.absoluteFill,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: colors.general_background,
    },
    sdkAnimation: { height: dimensions.spinner_height, width: dimensions.spinner_width },
    label: { ...fonts.notUse1, color: colors.general_1, position: 'absolute', bottom: '17%' },
  });

/**
 * The spinner replaces the animation and its text together; leaving showSpinner out counts as
 * false.
 */
export function LoadingBackground({ showSpinner }: { showSpinner?: boolean }) {
  const { isDark } = useTheme();
  const styles = useStyles(getStyles);
  return (
    <View style={styles.screen}>
      {showSpinner ? (
        <Loading />
      ) : (
        <>
          <LottieAnimation
            name={isDark ? 'loadingAnimationDark' : 'loadingAnimationLight'}
            style={StyleSheet.absoluteFill}
          />
          <Text style={styles.label} accessibilityLiveRegion="polite">
            {t('loading_services_label')}
          </Text>
        </>
      )}
    </View>
  );
}

/**
 * Without a secondary colour in the theme only the background is painted, as the animation needs
 * that colour.
 */
export function SdkLoading() {
  const { secondary } = useTheme().theme.colors;
  const styles = useStyles(getStyles);
  return (
    <View style={styles.screen}>
      {secondary && <LottieAnimation name="sdkLoadingAnimation" color={secondary} style={styles.sdkAnimation} />}
    </View>
  );
}

/** What renders while the start-up runs and the navigators aren't there yet. */
export const InitialLoader = ({ showSpinner }: { showSpinner?: boolean }) =>
  BuildConfig.SDK ? <SdkLoading /> : <LoadingBackground showSpinner={showSpinner} />;

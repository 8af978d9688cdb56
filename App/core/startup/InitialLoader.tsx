/*
 * Draws the start-up screen in one of two forms, chosen by the build: embedded builds get a small
 * tinted animation, the others a full-screen animation with a label, or a plain spinner on
 * request. Both forms share one style sheet, built from the theme, and cover their whole parent.
 */
import { StyleSheet, Text, View } from 'react-native';
import { BuildConfig } from '../../platform/BuildConfig';
import { Loading } from '../../ui/Loading';
import { LottieAnimation } from '../../ui/LottieAnimation';
import { t } from '../i18n/Translator';
import type { Theme } from '../theme/Theme';
import { useTheme } from '../theme/ThemeProvider';
import { useStyles } from '../theme/useStyles';

/**
 * The label is placed absolutely, so it lies over the animation instead of being centred below it,
 * and its distance from the bottom follows the screen height.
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
 * With the spinner, neither the animation nor the label is rendered. The label is a polite live
 * region, so Android's screen reader announces it without interrupting.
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

export function SdkLoading() {
  // A theme without a secondary colour leaves just the background, as the animation is drawn only
  // when there is a colour to tint it with.
  const { secondary } = useTheme().theme.colors;
  const styles = useStyles(getStyles);
  return (
    <View style={styles.screen}>
      {secondary && <LottieAnimation name="sdkLoadingAnimation" color={secondary} style={styles.sdkAnimation} />}
    </View>
  );
}

/** What is drawn while the start-up runs and the navigators aren't there yet. */
export const InitialLoader = ({ showSpinner }: { showSpinner?: boolean }) =>
  BuildConfig.SDK ? <SdkLoading /> : <LoadingBackground showSpinner={showSpinner} />;

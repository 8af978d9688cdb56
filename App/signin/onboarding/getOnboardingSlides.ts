/*
 * Builds the list of onboarding slides from the theme's illustrations and the translated texts.
 * The texts are looked up during the call, so a change of language or theme shows only in a newly
 * built list.
 */
import { t } from '../../core/i18n/Translator';
import type { OnboardingSlide } from '../../core/menu/webviewSlice';
import { ScreenCodes } from '../../core/screenCodes';
import type { Theme } from '../../core/theme/Theme';
import { BuildConfig } from '../../platform/BuildConfig';

const { services } = ScreenCodes;

/** The slides that invite a new user to set the app up, in the current language. */
export function getOnboardingSlides({ images: { illustrations } }: Theme, isDark: boolean): OnboardingSlide[] {
  // Without skip in its button, this slide opens the campus screen, and with skippable false it
  // offers no way past that.
  const campus: OnboardingSlide = {
    key: 'campus',
    title: t('onboarding_campus_title'),
    description: t('onboarding_campus_description'),
    illustration: isDark ? illustrations.campusDark : illustrations.campus,
    skippable: false,
    button: { title: t('select_button'), screen: services.campus },
  };
  // With a single slide, the first is also the last, so the swiper goes from it straight to the
  // final screen.
  if (BuildConfig.SDK) return [campus];
  // The order here is the order on show. A button with skip moves on without opening its screen,
  // yet the screen must still differ from slide to slide, because the swiper uses it as the React
  // key.
  return [
    campus,
    {
      key: 'notifications',
      title: t('onboarding_notifications_title'),
      description: t('onboarding_notifications_description'),
      illustration: isDark ? illustrations.notificationsOnboardingDark : illustrations.notificationsOnboarding,
      skippable: true,
      button: { title: t('continue_button_label'), screen: services.notificationsConfig, skip: true },
    },
    {
      key: 'widgets',
      title: t('onboarding_widgets_title'),
      description: t('onboarding_widgets_description'),
      illustration: isDark ? illustrations.configurationDark : illustrations.configuration,
      skippable: true,
      button: { title: t('onboarding_configure_button_label'), screen: services.widgets },
    },
    {
      title: t('onboarding_favorites_title'),
      description: t('onboarding_favorites_description'),
      illustration: isDark ? illustrations.favoritesDark : illustrations.favorites,
      skippable: false,
      button: { title: t('continue_button_label'), screen: services.favoritesConfig, skip: true },
    },
  ];
}

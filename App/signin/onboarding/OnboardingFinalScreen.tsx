/*
 * The last step of the onboarding: fills OnboardingFrame with the closing texts and a picture for
 * the light or dark theme, and its button dispatches completeOnboarding.
 */
import { t } from '../../core/i18n/Translator';
import { useAppDispatch } from '../../core/store/hooks';
import { useTheme } from '../../core/theme/ThemeProvider';
import UserActions from '../../core/user/userSlice';
import { BuildConfig } from '../../platform/BuildConfig';
import { OnboardingFrame } from './OnboardingFrame';

export function OnboardingFinalScreen() {
  const dispatch = useAppDispatch();
  const { theme, isDark } = useTheme();
  const { final, finalDark } = theme.images.illustrations;
  // In an SDK build the text over the button is hidden, but the frame still passes it on as the
  // button's accessibility text.
  return (
    <OnboardingFrame
      image={isDark ? finalDark : final}
      title={t('onboarding_finish_title')}
      description={t('onboarding_finish_description')}
      button={t('onboarding_finish_button_label')}
      isButtonTextShown={!BuildConfig.SDK}
      onPress={() => dispatch(UserActions.completeOnboarding())}
    />
  );
}

/*
 * Greets the user by name at the start of the onboarding and leads on to the slides. The
 * illustration follows the light or dark theme, and the back button is given a handler that does
 * nothing, so it doesn't lead out of here.
 */
import { useNavigation } from '@react-navigation/native';
import { t } from '../../core/i18n/Translator';
import { ScreenCodes } from '../../core/screenCodes';
import { useAppSelector } from '../../core/store/hooks';
import { useTheme } from '../../core/theme/ThemeProvider';
import { OnboardingFrame } from './OnboardingFrame';

export function OnboardingWelcomeScreen() {
  const navigation = useNavigation();
  const { theme, isDark } = useTheme();
  const { welcome, welcomeDark } = theme.images.illustrations;
  const name = useAppSelector((state) => state.user.name);
  // A missing name becomes an empty text, so that "null" or "undefined" isn't shown.
  const title = `${t('onboarding_welcome_title')} ${name ?? ''}`;
  const description = t('onboarding_welcome_description');
  return (
    <OnboardingFrame
      image={isDark ? welcomeDark : welcome}
      title={title}
      description={description}
      accessibilityLabel={`${title}. ${description}`}
      button={t('onboarding_welcome_button_label')}
      onBackButton={() => undefined}
      onPress={() => navigation.navigate(ScreenCodes.login.onboarding.slides)}
    />
  );
}

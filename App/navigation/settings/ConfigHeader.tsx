/*
 * Gives configuration screens their onboarding variant. Header and button read the same route
 * params, so whoever navigates to a screen picks its look, and the screen has no flags to pass on
 * to them. Without params, or with a flag left out, the ordinary header appears and there is no
 * button.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { t } from '../../core/i18n/Translator';
import type { Theme } from '../../core/theme/Theme';
import { useStyles } from '../../core/theme/useStyles';
import { FullButton } from '../../ui/buttons/FullButton';
import { Header } from '../../ui/headers/Header';
import { TransparentHeader } from '../../ui/headers/TransparentHeader';

interface OnboardingParams {
  useTransparentHeader?: boolean;
  showOnboardingNextButton?: boolean;
}

/** The first steps open some configuration screens with a lighter header and a button that leads on. */
export const useOnboardingParams = (): OnboardingParams =>
  useRoute<RouteProp<{ screen: OnboardingParams | undefined }>>().params ?? {};

export function ConfigHeader({ title }: { title: string }) {
  const { useTransparentHeader } = useOnboardingParams();
  return useTransparentHeader ? <TransparentHeader title={title} /> : <Header title={title} />;
}

const getStyles = ({ dimensions }: Theme) => StyleSheet.create({ next: { margin: dimensions.margin_m } });

export function OnboardingNextButton({ onPress }: { onPress?: () => void }) {
  const navigation = useNavigation();
  const styles = useStyles(getStyles);
  // The hooks above come before this return because React needs the same hooks in the same order
  // on each render.
  if (!useOnboardingParams().showOnboardingNextButton) return null;
  // The callback runs first, so the screen can still store something before it is left.
  const leave = () => {
    onPress?.();
    navigation.goBack();
  };
  return <FullButton floatingBottom title={t('onboarding_next_button_label')} onPress={leave} style={styles.next} />;
}

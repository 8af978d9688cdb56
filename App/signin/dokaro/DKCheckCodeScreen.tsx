/*
 * Asks for an invitation code and, once it is accepted, moves on to the registration with the data
 * that belongs to the code. The shared form does the typing and sending; what is given here is the
 * field, the request and the step that follows. Those who already have an account go to the
 * password sign-in from a second card below the button.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';
import { t } from '../../core/i18n/Translator';
import { checkGoBack } from '../../core/menu/checkGoBack';
import { ScreenCodes } from '../../core/screenCodes';
import { currentState } from '../../core/store/storeAccess';
import type { Theme } from '../../core/theme/Theme';
import { useTheme } from '../../core/theme/ThemeProvider';
import { useStyles } from '../../core/theme/useStyles';
import UserActions from '../../core/user/userSlice';
import { BuildConfig } from '../../platform/BuildConfig';
import { FullButton } from '../../ui/buttons/FullButton';
import { Card } from '../../ui/cards/Card';
import { TransparentHeader } from '../../ui/headers/TransparentHeader';
import { ThemeIcon } from '../../ui/pictures/ThemeIcon';
import { CheckCodeCard } from './CheckCodeCard';
import { DokaroForm } from './DokaroForm';

const { dk } = ScreenCodes.login;

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    account: { gap: dimensions.margin_m },
    row: { flexDirection: 'row', alignItems: 'center', gap: dimensions.margin_m },
    title: { ...fonts.mediumRegular, color: colors.general_1, flex: 1 },
  });

/**
 * The header with the close button exists in the SDK build alone; elsewhere the header property is
 * false. CheckCodeCard is handed over as a component rather than an element, so the form itself
 * can put the field inside it. The registration needs both parameters of onSuccess: without
 * codeInfo it goes straight back, and the code is sent again with the registration.
 */
export function DKCheckCodeScreen() {
  const navigation = useNavigation();
  const { colors, images } = useTheme().theme;
  const styles = useStyles(getStyles);
  return (
    <DokaroForm
      header={
        BuildConfig.SDK && (
          <TransparentHeader close goBack={() => checkGoBack(navigation, undefined, undefined, true)} />
        )
      }
      heading={t('login_description_onboarding_dk')}
      frame={CheckCodeCard}
      fields={[{ name: 'code', autoComplete: 'one-time-code', label: t('login_check_code_registration_dk') }]}
      button={t('login_check_code_label_dk')}
      request={({ code }) => UserActions.invitationCodeCheckRequest(code)}
      // Runs before the next render, so that a selector would still have the former record.
      onSuccess={({ code }) => navigation.navigate(dk.DKRegisterUser, { codeInfo: currentState().user.codeInfo, code })}
      belowButton={
        <Card contentStyle={styles.account}>
          <View style={styles.row}>
            <ThemeIcon icon={images.titulo} color={colors.general_1} />
            <Text style={styles.title} accessible accessibilityRole="header">
              {t('login_check_code_account_dk')}
            </Text>
          </View>
          <FullButton
            title={t('login_check_code_enter_account_dk')}
            onPress={() => navigation.navigate(dk.DKUserPassLogin)}
          />
        </Card>
      }
    />
  );
}

/*
 * Shows a form for a visitor's name, mail address, phone and message, and opens a ready-written
 * mail to the given address. The fields report each change into one state object, which the button
 * checks and helpMail turns into a link. Nothing is sent from here: openOutside passes that link
 * on.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { StyleSheet, Text, type TextInput, View } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import { ScreenCodes } from '../../../core/screenCodes';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { FullButton } from '../../../ui/buttons/FullButton';
import { BottomCard } from '../../../ui/cards/BottomCard';
import { CheckBox } from '../../../ui/fields/CheckBox';
import { FloatingLabelInputCard } from '../../../ui/fields/FloatingLabelInputCard';
import { InputBox } from '../../../ui/fields/InputBox';
import { Header } from '../../../ui/headers/Header';
import { openOutside } from '../../../ui/openOutside';
import { KeyboardScrollView } from '../../../ui/screens/KeyboardScrollView';
import { TextLink } from '../../../ui/texts/TextLink';
import { usePhoneCountry } from '../../shared/CountryPhonePrefixes';
import { PhoneFields } from '../../shared/PhoneFields';
import { type HelpRequest, helpMail } from '../helpMail';

const MAIL_ADDRESS = /^[^\s@]+@[^\s@]+\.[^\s@]+$/;

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    form: { gap: dimensions.margin_m, padding: dimensions.margin_m },
    subtitle: { ...fonts.regular, color: colors.general_1 },
    terms: { ...fonts.small, color: colors.general_2 },
  });

/** Writes the visitor's mail to the university; their mail app sends it. */
export function PublicHelpForm({ address }: { address: string }) {
  const navigation = useNavigation();
  const styles = useStyles(getStyles);
  const country = usePhoneCountry();
  // The bottom card reports its height, which becomes the padding under the form. Without it the
  // last fields could not be scrolled clear of the card.
  const [cardHeight, setCardHeight] = useState(0);
  // The keys are those that helpMail expects. The prefix starts with that of the country found at
  // the first render, or empty if there is none; after that it changes through onChangePrefix. The
  // button asks for a value in all six, so an empty prefix keeps it inactive.
  const [filled, setFilled] = useState<HelpRequest>({
    name: '',
    surname: '',
    email: '',
    prefix: country?.prefix ?? '',
    phone: '',
    message: '',
  });
  // Consent is kept apart from the fields, as it is no part of the mail, but the button stays
  // inactive without it.
  const [isAccepted, setIsAccepted] = useState(false);
  // Returns the handler for one field. It builds on the last state and not on the one of this
  // render, so two changes in a row, such as prefix and phone, do not undo each other.
  const fill = (field: keyof HelpRequest) => (text: string) => setFilled((last) => ({ ...last, [field]: text }));

  // This ref and the next let the keyboard move on from name to surname and from surname to email.
  const surname = useRef<TextInput>(null);
  const email = useRef<TextInput>(null);
  // Keeps the error away from a field nobody has touched. It turns true at the first change and
  // stays so, which means that clearing the address shows the error again.
  const [isMailTyped, setIsMailTyped] = useState(false);
  // Worked out at each render from the current text, so the error and the button cannot disagree
  // about the address.
  const isMailValid = MAIL_ADDRESS.test(filled.email);

  return (
    <>
      <KeyboardScrollView contentContainerStyle={{ paddingBottom: cardHeight }}>
        <Header title={t('public_help_title')} />
        <View style={styles.form}>
          <Text style={styles.subtitle}>{t('public_help_subtitle')}</Text>
          <FloatingLabelInputCard
            label={`*${t('login_registration_name_dk')}`}
            autoComplete="given-name"
            nextField={surname}
            onChangeInput={fill('name')}
          />
          <FloatingLabelInputCard
            libraryRef={surname}
            label={`*${t('login_registration_surname')}`}
            autoComplete="family-name"
            nextField={email}
            onChangeInput={fill('surname')}
          />
          <FloatingLabelInputCard
            libraryRef={email}
            label={`*${t('login_recover_password_email_dk')}`}
            autoComplete="email"
            error={isMailTyped && !isMailValid ? t('public_help_subject_mail_error') : undefined}
            onChangeInput={(text) => {
              fill('email')(text);
              setIsMailTyped(true);
            }}
          />
          <PhoneFields
            label={`*${t('contracts_phone')}`}
            screenName={t('public_help_title')}
            onChangePrefix={fill('prefix')}
            onChangePhone={fill('phone')}
          />
          <InputBox placeholder={t('public_help_message_placeholder')} onChangeInput={fill('message')} />
          <Text style={styles.terms}>
            {`${t('public_help_terms')} `}
            <TextLink onPress={() => navigation.navigate(ScreenCodes.core.privacyPolicy)}>
              {t('public_help_terms_link')}
            </TextLink>
          </Text>
          <CheckBox label={t('public_help_accept_terms')} onPress={setIsAccepted} />
        </View>
      </KeyboardScrollView>
      <BottomCard getHeight={setCardHeight}>
        <FullButton
          title={t('contact_buttons_email')}
          isActive={isAccepted && isMailValid && Object.values(filled).every(Boolean)}
          onPress={() => openOutside(helpMail(address, filled))}
        />
      </BottomCard>
    </>
  );
}

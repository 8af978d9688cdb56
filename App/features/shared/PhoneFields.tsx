/*
 * Joins a country selector with two number fields, one for the prefix and one for the rest of the
 * phone number. Choosing a country writes its prefix into the first field, but typing a prefix
 * doesn't change the chosen country. The values are held by the fields and handed to the parent
 * through the two callbacks.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { t } from '../../core/i18n/Translator';
import type { Theme } from '../../core/theme/Theme';
import { useStyles } from '../../core/theme/useStyles';
import { FloatingLabelInputCard, type FloatingLabelInputCardHandle } from '../../ui/fields/FloatingLabelInputCard';
import { FullScreenTextSelector } from '../../ui/fields/FullScreenTextSelector';
import { useLargeLetters } from '../../ui/hooks/useLetterScale';
import { CountryPhonePrefixes, type PhoneCountry, usePhoneCountry } from './CountryPhonePrefixes';

interface PhoneFieldsProps {
  /**
   * Labels the number field only; the prefix field has a text of its own.
   */
  label: string;
  /** The title of the page with the countries. */
  screenName?: string;
  /** What an earlier form was filled in with. */
  begun?: { prefix: string; phone: string };
  /** At first it is that of `usePhoneCountry`, unless something was begun. */
  onChangePrefix: (prefix: string) => void;
  onChangePhone: (phone: string) => void;
}

const getStyles = ({ dimensions }: Theme) =>
  StyleSheet.create({
    phone: { gap: dimensions.margin_m },
    row: { flexDirection: 'row' },
    prefix: { flex: 1 },
    number: { flex: 3 },
  });

/** A phone number, and the country whose prefix it has. */
export function PhoneFields({ label, screenName, begun, onChangePrefix, onChangePhone }: PhoneFieldsProps) {
  const styles = useStyles(getStyles);
  const usual = usePhoneCountry();
  // Something begun takes precedence over the usual country, even if its prefix isn't in the list.
  // "+34" selects España, whereas "+1" selects no country, yet the prefix field still starts with
  // "+1".
  const country = begun ? CountryPhonePrefixes.find(({ prefix: known }) => known === begun.prefix) : usual;
  // With large letters the two fields stand one below the other; otherwise they share a row in the
  // proportion 1 to 3.
  const isRow = !useLargeLetters();
  const prefix = useRef<FloatingLabelInputCardHandle>(null);
  // A cleared choice arrives as null and empties the prefix, for the parent as well as in the
  // field.
  const choosePrefix = (chosen: PhoneCountry | null) => {
    const text = chosen?.prefix ?? '';
    onChangePrefix(text);
    // The field takes its prefix as a default value, so a later choice has to be put into it
    // through its handle.
    prefix.current?.resetValue(text);
  };
  return (
    <>
      <FullScreenTextSelector
        options={CountryPhonePrefixes}
        defaultOption={country}
        defaultValue={t('filter_screen_country_placeholder')}
        screenName={screenName}
        onChange={choosePrefix}
      />
      <View style={[styles.phone, isRow && styles.row]}>
        <FloatingLabelInputCard
          ref={prefix}
          label={t('contracts_prefix')}
          defaultValue={begun ? begun.prefix : country?.prefix}
          isNumeric
          onChangeInput={onChangePrefix}
          style={isRow && styles.prefix}
        />
        <FloatingLabelInputCard
          label={label}
          defaultValue={begun?.phone}
          isNumeric
          autoComplete="tel-national"
          onChangeInput={onChangePhone}
          style={isRow && styles.number}
        />
      </View>
    </>
  );
}

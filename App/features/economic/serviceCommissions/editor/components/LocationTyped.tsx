/*
 * Takes the name of a place as free text and passes it on once the button is pressed. The raw text
 * is the only state; the trimmed name is derived from it on each render and serves both the
 * button's check and the result.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { t } from '../../../../../core/i18n/Translator';
import type { Theme } from '../../../../../core/theme/Theme';
import { useStyles } from '../../../../../core/theme/useStyles';
import { FullButton } from '../../../../../ui/buttons/FullButton';
import { FloatingLabelInputCard } from '../../../../../ui/fields/FloatingLabelInputCard';
import { KeyboardScrollView } from '../../../../../ui/screens/KeyboardScrollView';
import { ScreenView } from '../../../../../ui/screens/ScreenView';
import type { CommissionLocality } from '../../ServiceCommissionsApi';
import { LocationsHeader } from './LocationsHeader';

const getStyles = ({ dimensions }: Theme) =>
  StyleSheet.create({
    field: { marginHorizontal: dimensions.margin_m },
    button: { margin: dimensions.margin_m },
  });

/** A place in a country whose places aren't listed. */
export function LocationTyped({ onChoose }: { onChoose: (locality: CommissionLocality) => void }) {
  const styles = useStyles(getStyles);
  const [typed, setTyped] = useState('');
  // '  Lyon ' becomes 'Lyon', and a text of spaces alone becomes '', which keeps the button
  // inactive.
  const name = typed.trim();
  // The locality built here has a name only, so whoever receives it can't count on an id or a
  // province.
  return (
    <ScreenView>
      <KeyboardScrollView>
        <LocationsHeader />
        <FloatingLabelInputCard
          label={t('filter_screen_location_placeholder')}
          onChangeInput={setTyped}
          style={styles.field}
        />
      </KeyboardScrollView>
      <FullButton
        floatingBottom
        title={t('continue_button_label')}
        isActive={name !== ''}
        onPress={() => onChoose({ nombre_loc: name })}
        style={styles.button}
      />
    </ScreenView>
  );
}

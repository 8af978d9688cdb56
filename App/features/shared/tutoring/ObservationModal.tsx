/*
 * Shows one observation in a bottom sheet that its parent opens through a ref. The observation is
 * handed over on opening and held in local state, so the parent passes no data as a prop. The
 * optional buttons act on that held observation: removing reports its code and closes the sheet,
 * while editing hands over the whole record.
 */
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { Button } from '../../../ui/buttons/Button';
import { BottomModal, type BottomModalHandle } from '../../../ui/sheets/BottomModal';
import { ObservationDate } from './ObservationDate';
import type { TutorObservation } from './tutoring';

export interface ObservationModalHandle {
  open: (observation: TutorObservation) => void;
}

interface ObservationModalProps {
  ref?: Ref<ObservationModalHandle>;
  /**
   * Shows both buttons, whether or not their handlers are passed; a button without its handler
   * calls nothing.
   */
  showButtons?: boolean;
  /** Shows whether the student may read it. */
  showStatus?: boolean;
  /**
   * Gets only the code, which may be undefined if the record has none.
   */
  remove?: (code: TutorObservation['codnum']) => void;
  /** What it opens takes the sheet's place. */
  onPressEdit?: (observation: TutorObservation) => void;
}

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    subject: { ...fonts.medium, color: colors.general_1 },
    text: { ...fonts.regular, color: colors.general_2, marginTop: dimensions.margin_s },
    buttons: { flexDirection: 'row', justifyContent: 'space-between', marginTop: dimensions.margin_l },
  });

/** The sheet with a whole observation. */
export function ObservationModal({ ref, showButtons, showStatus, remove, onPressEdit }: ObservationModalProps) {
  const { dimensions, images } = useTheme().theme;
  const styles = useStyles(getStyles);
  const sheet = useRef<BottomModalHandle>(null);
  // Starts as an empty record rather than null, so the content can be rendered before anything has
  // been opened. The last observation stays here after closing, until another one is opened.
  const [observation, setObservation] = useState<TutorObservation>({});
  // The empty dependency list keeps one handle for the sheet's whole life. That works because it
  // uses only the state setter and a ref, which don't change between renders; anything else used
  // here would have to be listed.
  useImperativeHandle(
    ref,
    () => ({
      open(opened) {
        setObservation(opened);
        sheet.current?.open();
      },
    }),
    [],
  );
  const look = { iconSize: dimensions.icon_size_small, strokeWidth: dimensions.icons_stroke_width_medium };
  return (
    <BottomModal ref={sheet} testID="ObservationModal">
      <ObservationDate data={observation} showStatus={showStatus} />
      <Text style={styles.subject} accessibilityRole="header">
        {observation.asunto_observacion}
      </Text>
      <Text style={styles.text}>{observation.observacion}</Text>
      {showButtons && (
        <View style={styles.buttons}>
          <Button
            {...look}
            icon={images.trash}
            label={t('tutored_students_remove')}
            onPress={() => {
              // The code is reported first, then the sheet closes without waiting for an outcome.
              remove?.(observation.codnum);
              sheet.current?.close();
            }}
          />
          <Button
            {...look}
            icon={images.edit}
            label={t('tutored_students_edit')}
            onPress={() => onPressEdit?.(observation)}
          />
        </View>
      )}
    </BottomModal>
  );
}

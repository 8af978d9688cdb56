/*
 * Draws a crossed-out eye with a label and, beside it, the sheet that a press on them opens. The
 * list of surveys goes straight through to the content of that sheet, which gets a function to
 * close it again.
 */
import { useRef } from 'react';
import { StyleSheet, Text } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { Touchable } from '../../../ui/buttons/Touchable';
import { ThemeIcon } from '../../../ui/pictures/ThemeIcon';
import { BottomModal, type BottomModalHandle } from '../../../ui/sheets/BottomModal';
import type { Survey } from '../MarksApi';
import { MarksEvaluations } from './MarksEvaluations';

const getStyles = ({ colors, fonts }: Theme) =>
  StyleSheet.create({
    button: { alignItems: 'flex-end' },
    text: { ...fonts.small, color: colors.general_1 },
  });

/** Stands in the place of a mark that isn't shown before some surveys are answered, and leads to them. */
export function MarksEvaluationsButton({ evaluations }: { evaluations: readonly Survey[] }) {
  const { dimensions, images } = useTheme().theme;
  const styles = useStyles(getStyles);
  // Opening and closing both go through this handle, so this component holds no open or closed
  // state. It is null until the sheet is mounted, hence the optional calls, which then do nothing.
  const modal = useRef<BottomModalHandle>(null);
  return (
    <>
      <Touchable style={styles.button} onPress={() => modal.current?.open()} testID="MarksEvaluationsButton">
        <ThemeIcon icon={images.eyeOff} size={dimensions.margin_l} />
        <Text style={styles.text}>{t('marks_view_marks_button')}</Text>
      </Touchable>
      <BottomModal ref={modal} testID="MarksEvaluationsModal">
        <MarksEvaluations evaluations={evaluations} close={() => modal.current?.close()} />
      </BottomModal>
    </>
  );
}

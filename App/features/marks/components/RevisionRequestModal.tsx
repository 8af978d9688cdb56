import type { Ref } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { FullButton } from '../../../ui/buttons/FullButton';
import { ThemeIcon } from '../../../ui/pictures/ThemeIcon';
import { BottomModal, type BottomModalHandle } from '../../../ui/sheets/BottomModal';
import type { SubjectMarks } from '../MarksApi';

interface RevisionRequestModalProps {
  ref: Ref<BottomModalHandle>;
  subject?: SubjectMarks;
  onConfirm: () => void;
  onCancel: () => void;
}

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    content: { alignItems: 'center', gap: dimensions.margin_l },
    question: { ...fonts.bold, color: colors.general_1, textAlign: 'center' },
    button: { alignSelf: 'stretch' },
  });

/** Asks whether the review of an exam is really wanted. */
export function RevisionRequestModal({ ref, subject, onConfirm, onCancel }: RevisionRequestModalProps) {
  const { colors, dimensions, images } = useTheme().theme;
  const styles = useStyles(getStyles);
  return (
    <BottomModal ref={ref} testID="RevisionRequestModal">
      <View style={styles.content}>
        <ThemeIcon icon={images.transportNotice} size={dimensions.icon_size_photo} color={colors.warning_text} />
        <Text style={styles.question}>
          {t('revision_request_question', { subject: subject?.nombre_asignatura ?? '' })}
        </Text>
        <FullButton title={t('revision_request_confirmation')} onPress={onConfirm} style={styles.button} />
        <FullButton title={t('revision_request_cancel')} onPress={onCancel} useLinkStyle style={styles.button} />
      </View>
    </BottomModal>
  );
}

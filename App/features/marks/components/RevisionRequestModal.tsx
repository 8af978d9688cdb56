/*
 * Puts a question about one subject into a sheet, with a button to confirm and a link to cancel.
 */
import type { Ref } from 'react';
import { t } from '../../../core/i18n/Translator';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { BottomModal, type BottomModalHandle } from '../../../ui/sheets/BottomModal';
import { WarningContent } from '../../../ui/sheets/WarningContent';
import type { SubjectMarks } from '../MarksApi';

interface RevisionRequestModalProps {
  ref: Ref<BottomModalHandle>;
  /**
   * Absent until a question is first asked, because the sheet is mounted before that; the question
   * then has an empty name.
   */
  subject?: SubjectMarks;
  /**
   * Neither this nor the cancelling closes the sheet here: the owner has to do so through the ref.
   */
  onConfirm: () => void;
  onCancel: () => void;
}

/** Asks whether the review of an exam is really wanted. */
export function RevisionRequestModal({ ref, subject, onConfirm, onCancel }: RevisionRequestModalProps) {
  const { dimensions, images } = useTheme().theme;
  return (
    <BottomModal ref={ref} testID="RevisionRequestModal">
      <WarningContent
        icon={images.transportNotice}
        iconSize={dimensions.icon_size_photo}
        title={t('revision_request_question', { subject: subject?.nombre_asignatura ?? '' })}
        button={{ title: t('revision_request_confirmation'), onPress: onConfirm }}
        linkButton={{ title: t('revision_request_cancel'), onPress: onCancel }}
      />
    </BottomModal>
  );
}

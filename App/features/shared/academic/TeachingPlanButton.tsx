import type { StyleProp, ViewStyle } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import { useAppDispatch } from '../../../core/store/hooks';
import { DownloadButton } from '../../../ui/buttons/DownloadButton';
import DownloadsActions from '../downloads/downloadsSlice';

interface TeachingPlanButtonProps {
  /** What the back end wants back to make the document; without it the subject has none. */
  plan: unknown;
  /** The code by which people know the subject; the saved file is named after it. */
  subjectCode?: string | number | null;
  style?: StyleProp<ViewStyle>;
}

/** Opens a subject's teaching plan. Its screen shows the spinner while `downloads.loading` is set. */
export function TeachingPlanButton({ plan, subjectCode, style }: TeachingPlanButtonProps) {
  const dispatch = useAppDispatch();
  if (!plan) return null;
  const document = {
    nombre: `${t('teaching_plan').replace(' ', '')}${subjectCode ?? ''}`,
    parametros: [plan],
    content_type: 'application/pdf',
  };
  return (
    <DownloadButton
      small
      style={style}
      label={t('teaching_plan')}
      onPress={() => dispatch(DownloadsActions.downloadWaitingFileRequest(document, 'ACADEMIC'))}
    />
  );
}

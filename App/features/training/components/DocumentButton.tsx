/*
 * Draws a small button that asks the downloads slice for a document, with the label and icon of a
 * programme unless others are given. Callers may pass the result of a lookup directly, as an
 * absent document draws nothing.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import { useAppDispatch } from '../../../core/store/hooks';
import type { IconComponent } from '../../../core/theme/icon';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { DownloadButton } from '../../../ui/buttons/DownloadButton';
import type { DownloadItem } from '../../shared/downloads/DownloadsApi';
import DownloadsActions from '../../shared/downloads/downloadsSlice';

interface DocumentButtonProps {
  document?: DownloadItem;
  /** Absent: those of a programme. */
  label?: string;
  icon?: IconComponent;
  style?: StyleProp<ViewStyle>;
}

/** Opens a document of a course; nothing where there is none. */
export function DocumentButton({ document, label, icon, style }: DocumentButtonProps) {
  const dispatch = useAppDispatch();
  const { images } = useTheme().theme;
  // Stands after the hooks, since React needs them to run in the same order on each render,
  // whether or not there is a document.
  if (!document) return null;
  // The press only dispatches; the downloads feature does the work from there.
  return (
    <DownloadButton
      small
      icon={icon ?? images.fileText}
      label={label ?? t('training_program_link')}
      onPress={() => dispatch(DownloadsActions.downloadWaitingFileRequest(document, 'RRHH'))}
      style={style}
    />
  );
}

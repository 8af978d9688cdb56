/*
 * Wraps Button for fetching a document, with the download icon unless another is given. A press
 * runs the caller's `onPress` if there is one; otherwise both addresses go to `openDocument`.
 */
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { t } from '../../core/i18n/Translator';
import type { IconComponent } from '../../core/theme/icon';
import { useTheme } from '../../core/theme/ThemeProvider';
import { openDocument } from '../openDocument';
import { Button } from './Button';

export interface DownloadButtonProps {
  /** Address of a file to download. */
  downloadData?: string | null;
  /** Address to open when there is no file. */
  link?: string | null;
  /** Replaces both. */
  onPress?: () => void;
  icon?: IconComponent;
  busy?: boolean;
  label?: string;
  labelStyle?: StyleProp<TextStyle>;
  small?: boolean;
  iconSize?: number;
  style?: StyleProp<ViewStyle>;
  activeFlex?: boolean;
}

/**
 * What is left in `look`, such as `busy`, `small` and the styles, passes to Button untouched, so a
 * new appearance prop needs only the interface.
 */
export function DownloadButton({ downloadData, link, onPress, icon, label, ...look }: DownloadButtonProps) {
  const { images } = useTheme().theme;
  return (
    <Button
      {...look}
      icon={icon ?? images.download}
      label={label}
      action={t('download')}
      onPress={onPress ?? (() => openDocument(downloadData, link))}
    />
  );
}

import { ActivityIndicator } from 'react-native';
import { accentColor } from '../../core/theme/readableColor';
import { useTheme } from '../../core/theme/ThemeProvider';
import { useStyles } from '../../core/theme/useStyles';
import { DownloadButton, type DownloadButtonProps } from './DownloadButton';

export interface SituationButtonHDProps
  extends Pick<DownloadButtonProps, 'onPress' | 'label' | 'link' | 'downloadData'> {
  /** This button's document is being prepared. */
  loading?: boolean;
  /** Documents of this type are prepared on request, and announced when ready. */
  isHighDownload?: boolean;
}

export function SituationButtonHD({ loading, isHighDownload, ...button }: SituationButtonHDProps) {
  const { dimensions, images } = useTheme().theme;
  const accent = useStyles(accentColor);
  if (loading && isHighDownload) {
    return <ActivityIndicator color={accent} size={dimensions.marker_small} />;
  }
  return <DownloadButton {...button} icon={isHighDownload ? images.downloadWait : undefined} />;
}

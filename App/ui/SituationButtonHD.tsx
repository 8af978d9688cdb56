import { ActivityIndicator } from 'react-native';
import { useTheme } from '../core/theme/ThemeProvider';
import { DownloadButton, type DownloadButtonProps } from './DownloadButton';

export interface SituationButtonHDProps
  extends Pick<DownloadButtonProps, 'onPress' | 'label' | 'link' | 'downloadData'> {
  /** This button's document is being prepared. */
  loading?: boolean;
  /** Documents of this type are prepared on request, and announced when ready. */
  isHighDownload?: boolean;
}

export function SituationButtonHD({ loading, isHighDownload, ...button }: SituationButtonHDProps) {
  const { colors, dimensions, images } = useTheme().theme;
  if (loading && isHighDownload) {
    return <ActivityIndicator color={colors.terciary} size={dimensions.marker_small} />;
  }
  return <DownloadButton {...button} icon={isHighDownload ? images.downloadWait : undefined} />;
}

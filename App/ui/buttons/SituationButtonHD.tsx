import { ActivityIndicator } from 'react-native';
import type { IconProps } from '../../core/theme/icon';
import { useTheme } from '../../core/theme/ThemeProvider';
import { DownloadButton, type DownloadButtonProps } from './DownloadButton';

export interface SituationButtonHDProps
  extends Pick<DownloadButtonProps, 'onPress' | 'label' | 'link' | 'downloadData'> {
  /** This button's document is being prepared. */
  loading?: boolean;
  /** Documents of this type are prepared on request, and announced when ready. */
  isHighDownload?: boolean;
}

const Spinner = ({ width, stroke }: IconProps) => <ActivityIndicator aria-hidden color={stroke} size={width} />;

export function SituationButtonHD({ loading, isHighDownload, ...button }: SituationButtonHDProps) {
  const { images } = useTheme().theme;
  if (loading && isHighDownload) return <DownloadButton {...button} icon={Spinner} busy />;
  return <DownloadButton {...button} icon={isHighDownload ? images.downloadWait : undefined} />;
}

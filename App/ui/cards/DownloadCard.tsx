/*
 * Draws a card for one document: its title and subtitle at the left, and at the right an optional
 * delete button and the button that gets the document. The card decides nothing about the download
 * itself; the handler, file, link and waiting flags are handed to that button.
 */
import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { useStyles } from '../../core/theme/useStyles';
import { ActionSubject } from '../buttons/actionSubject';
import { DeleteButton } from '../buttons/DeleteButton';
import { SituationButtonHD } from '../buttons/SituationButtonHD';
import { Card } from './Card';
import { DownloadCardStyles } from './DownloadCardStyles';

export interface DownloadCardProps {
  title?: string;
  subtitle?: string | null;
  /**
   * This flag alone decides whether the button is drawn, so pass onPressDelete along with it.
   */
  showDelete?: boolean;
  onPressDelete?: () => void;
  /** The screen's own download; without it the button fetches `file`, else opens `link`. */
  onPress?: () => void;
  file?: string | null;
  link?: string | null;
  /** The list's documents are prepared on request. */
  downloadWaiting?: boolean;
  /** This card's document is being prepared. */
  loadingWaiting?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function DownloadCard({
  title,
  subtitle,
  showDelete,
  onPressDelete,
  onPress,
  file,
  link,
  downloadWaiting,
  loadingWaiting,
  style,
}: DownloadCardProps) {
  const styles = useStyles(DownloadCardStyles);
  // Title and subtitle are grouped into one accessible header, read in one go. The title is also
  // the subject for both buttons, which tells them apart from those of other cards in a list.
  return (
    <Card style={style}>
      <View style={styles.container}>
        <View style={styles.content} accessible accessibilityRole="header">
          <Text style={styles.title}>{title}</Text>
          {!!subtitle && <Text style={styles.subtitle}>{subtitle}</Text>}
        </View>
        <ActionSubject value={title}>
          {showDelete && <DeleteButton onPress={onPressDelete} style={styles.deleteButton} />}
          <SituationButtonHD
            onPress={onPress}
            downloadData={file}
            link={link}
            isHighDownload={downloadWaiting}
            loading={loadingWaiting}
          />
        </ActionSubject>
      </View>
    </Card>
  );
}

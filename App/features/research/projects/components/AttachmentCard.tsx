/*
 * Shows one attachment as a card that asks for its download when pressed. The press dispatches a
 * request holding the whole item and the code 'INVESTIGATION'; the card keeps no state about the
 * download.
 */
import { StyleSheet, View } from 'react-native';
import { useAppDispatch } from '../../../../core/store/hooks';
import type { Theme } from '../../../../core/theme/Theme';
import { useStyles } from '../../../../core/theme/useStyles';
import { DownloadCard } from '../../../../ui/cards/DownloadCard';
import type { DownloadItem } from '../../../shared/downloads/DownloadsApi';
import DownloadsActions from '../../../shared/downloads/downloadsSlice';

const getStyles = ({ dimensions }: Theme) =>
  StyleSheet.create({ card: { marginHorizontal: dimensions.margin_m, marginTop: dimensions.margin_m } });

export function AttachmentCard({ data }: { data: DownloadItem }) {
  const dispatch = useAppDispatch();
  const styles = useStyles(getStyles);
  // A null nombre becomes undefined before it reaches the card, while descripcion is passed on as
  // it is.
  return (
    <View style={styles.card}>
      <DownloadCard
        title={data.nombre ?? undefined}
        subtitle={data.descripcion}
        onPress={() => dispatch(DownloadsActions.downloadWaitingFileRequest(data, 'INVESTIGATION'))}
      />
    </View>
  );
}

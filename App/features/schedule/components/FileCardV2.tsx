/*
 * Lays out one published file: its texts on the left and, if it has an address, the buttons to
 * share and download it on the right. Each optional part is tested with !! first, because React
 * Native can't render a bare empty string or a zero outside a Text.
 */
import { StyleSheet, Text, View } from 'react-native';
import { fileKind } from '../../../core/DateUtils';
import { accentColor } from '../../../core/theme/readableColor';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { ActionSubject } from '../../../ui/buttons/actionSubject';
import { DownloadButton } from '../../../ui/buttons/DownloadButton';
import { ShareButton } from '../../../ui/buttons/ShareButton';
import { Card } from '../../../ui/cards/Card';
import { IconTextItem } from '../../../ui/cards/IconTextItem';
import { joinTexts } from '../../shared/event/eventDates';
import type { ScheduleFile } from '../ScheduleApi';

/**
 * The texts have flex: 1, so they take the width that the buttons leave and long names wrap
 * instead of pushing the buttons off the card.
 */
const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    card: { marginHorizontal: dimensions.margin_m, marginTop: dimensions.margin_m },
    content: { flexDirection: 'row', gap: dimensions.margin_s },
    texts: { flex: 1, gap: dimensions.margin_s / 2 },
    name: { ...fonts.medium, color: colors.general_1 },
    description: { ...fonts.regular, color: colors.general_2 },
    buttons: { flexDirection: 'row', alignItems: 'center' },
  });

/** A file that one opens or shares by its address. */
export function FileCardV2({ data }: { data: ScheduleFile }) {
  const { theme } = useTheme();
  const styles = useStyles(getStyles);
  // The size may come under either of two names, and an empty or zero filesize falls through to
  // file_size. When neither has a value, the whole line is left out, and the kind of the file with
  // it.
  const size = data.filesize || data.file_size;
  return (
    <Card style={styles.card} contentStyle={styles.content}>
      <View style={styles.texts}>
        <Text style={styles.name} accessibilityRole="header">
          {data.nombre_fichero}
        </Text>
        {!!data.descripcion && <Text style={styles.description}>{data.descripcion}</Text>}
        {!!size && (
          <IconTextItem icon={theme.images.file} text={joinTexts(' - ', String(size), fileKind(data.filemime))} />
        )}
      </View>
      {!!data.url && (
        <ActionSubject value={data.nombre_fichero}>
          <View style={styles.buttons}>
            <ShareButton data={data.url} color={accentColor(theme)} />
            <DownloadButton link={data.url} />
          </View>
        </ActionSubject>
      )}
    </Card>
  );
}

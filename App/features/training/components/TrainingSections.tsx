/*
 * Lays out the facts of one course as wrapping rows of icons with text. The course, its status and
 * the time zone from the store first become a table of three rows. Entries without text are then
 * taken out, then the rows left without entries, and what remains is drawn. The status decides
 * which date is told and whether the kind of teaching appears.
 */
import { StyleSheet, View } from 'react-native';
import { parseFullDate } from '../../../core/DateUtils';
import { writeNumber } from '../../../core/i18n/numbers';
import { t } from '../../../core/i18n/Translator';
import { useAppSelector } from '../../../core/store/hooks';
import type { IconComponent } from '../../../core/theme/icon';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { IconSection } from '../../shared/rrhh/IconSection';
import type { TrainingItem } from '../TrainingApi';
import type { TrainingStatus } from '../trainingSlice';
import { describeDays, describeHours, labelled } from '../trainingTexts';

interface TrainingSectionsProps {
  data: TrainingItem;
  status: TrainingStatus;
  /**
   * When set, the hours go through describeHours, which gives nothing for zero; otherwise
   * writeNumber writes the bare figure.
   */
  showAll?: boolean;
}

const getStyles = ({ dimensions }: Theme) =>
  StyleSheet.create({
    sections: { gap: dimensions.margin_s },
    row: { flexDirection: 'row', flexWrap: 'wrap', rowGap: dimensions.margin_s },
  });

/** When and how a course takes place. */
export function TrainingSections({ data, status, showAll }: TrainingSectionsProps) {
  const { images } = useTheme().theme;
  const styles = useStyles(getStyles);
  const zone = useAppSelector((state) => state.user.timeZone);
  const { fecha_inicio, fecha_fin, numero_horas, modalidad_formacion, externo, oficial_sn } = data;
  const isCompleted = status === 'Completed';
  // Both dates have to be there. With one missing, describeDays would still write the other, and
  // nobody could tell whether it was the start or the end.
  const days = fecha_inicio && fecha_fin ? describeDays(data, zone) : undefined;
  const rows: [IconComponent, string | null | undefined][][] = [
    [
      isCompleted
        ? [images.calendar, labelled(t('training_date'), days)]
        : [images.calendar, labelled(t('training_end_date'), parseFullDate(data.limite_solicitud))],
    ],
    [
      [images.sandClock, showAll ? describeHours(data) : writeNumber(numero_horas)],
      [images.clipboard, isCompleted ? undefined : modalidad_formacion],
    ],
    [
      [images.arrowSwitchH, externo],
      [images.user, oficial_sn],
    ],
  ];
  // The order matters: a row can only be seen to be empty once its entries are filtered. An empty
  // row left in would still add a gap between its neighbours.
  const shown = rows.map((row) => row.filter(([, text]) => text)).filter((row) => row.length > 0);
  return (
    <View style={styles.sections} testID="TrainingSections">
      {shown.map((row, index) => (
        <View key={index} style={styles.row}>
          {row.map(([icon, text], position) => (
            <IconSection key={position} icon={icon} label={text ?? undefined} />
          ))}
        </View>
      ))}
    </View>
  );
}

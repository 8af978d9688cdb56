/*
 * Describes the edition of a request, with the hours and the priority beneath it. On the course's
 * own screen it adds a heading and the programme, and leaves the hours out. The texts come from
 * the shared helpers, and dates follow the time zone in the user's state.
 */
import { StyleSheet, Text, View } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import { useAppSelector } from '../../../core/store/hooks';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { IconTextItem } from '../../../ui/cards/IconTextItem';
import type { TrainingItem } from '../TrainingApi';
import { programmeOf } from '../trainingDocuments';
import { describeHours, describeRequestedEdition, labelled } from '../trainingTexts';
import { DocumentButton } from './DocumentButton';

interface TrainingRequestedEditionProps {
  data: TrainingItem;
  showAll?: boolean;
}

/**
 * The two items of the row stand at opposite edges and wrap when they do not fit. The programme
 * button is held at the start, where it would otherwise stretch over the full width.
 */
const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    edition: { gap: dimensions.margin_s },
    caption: { ...fonts.medium, color: colors.general_1 },
    text: { ...fonts.regular, color: colors.general_2 },
    programme: { alignSelf: 'flex-start' },
    row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: dimensions.margin_s },
    atEnd: { marginRight: 0 },
  });

/** The edition in which a place was asked for, and how much it matters to the person. */
export function TrainingRequestedEdition({ data, showAll }: TrainingRequestedEditionProps) {
  const { images } = useTheme().theme;
  const styles = useStyles(getStyles);
  const zone = useAppSelector((state) => state.user.timeZone);
  // Worked out for the short form only; in the full form undefined makes the row below skip it.
  const hours = showAll ? undefined : describeHours(data);
  const priority = labelled(t('training_priority'), data.prioridad);
  // The row is left out when both hours and priority are missing, as an empty one would still take
  // up a gap. With only one of them, space-between places it at the start. The priority has an
  // icon in the full form only. The programme button needs no check, because it draws nothing
  // without a document.
  return (
    <View style={styles.edition} testID="TrainingRequestedEdition">
      {showAll && (
        <Text style={styles.caption} accessibilityRole="header">
          {t('training_edition')}
        </Text>
      )}
      <Text style={styles.text}>{describeRequestedEdition(data, zone)}</Text>
      {showAll && <DocumentButton document={programmeOf(data)} style={styles.programme} />}
      {(!!hours || !!priority) && (
        <View style={styles.row}>
          {!!hours && <IconTextItem icon={images.sandClock} text={hours} />}
          {!!priority && (
            <IconTextItem icon={showAll ? images.arrows : undefined} text={priority} textStyle={styles.atEnd} />
          )}
        </View>
      )}
    </View>
  );
}

/*
 * Draws a clock-in as a row with its time, the name of its type and, on demand, a button to change
 * it. The marking itself holds only a UTC instant and a type code; the time zone and the list of
 * types that make them readable come from the store, so the card redraws when either changes.
 */
import { StyleSheet, Text, View } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import { useAppSelector } from '../../../core/store/hooks';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { inZone } from '../../../core/zoneDates';
import { Button } from '../../../ui/buttons/Button';
import { Card } from '../../../ui/cards/Card';
import { BasicPlaceholder } from '../../../ui/placeholders/BasicPlaceholder';
import type { Marking } from '../MarkingsApi';
import { findType } from '../useMarkingTypes';

interface MarkingCardProps {
  /** Without it the card holds the place of one that is still to come. */
  data?: Marking;
  /**
   * Its presence alone brings up the button. The card doesn't look at the marking's own edit
   * flags, so that choice lies with the parent.
   */
  editMarking?: () => void;
}

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    content: { paddingVertical: dimensions.margin_s / 2, minHeight: dimensions.margin_xxxl, justifyContent: 'center' },
    row: { flexDirection: 'row', alignItems: 'center', gap: dimensions.margin_m },
    time: { ...fonts.bold, color: colors.general_1, fontVariant: ['tabular-nums'] },
    type: { ...fonts.mediumRegular, color: colors.general_2, flex: 1 },
  });

/** One clock-in: when it was, and of which type. */
export function MarkingCard({ data, editMarking }: MarkingCardProps) {
  const { images } = useTheme().theme;
  const styles = useStyles(getStyles);
  const timeZone = useAppSelector(({ user }) => user.timeZone);
  const markingTypes = useAppSelector(({ markings }) => markings.markingTypes);
  // For example, 08:30 UTC on 7 March reads 09:30 in Madrid. Without data there is no time, and
  // the button's label then falls back to an empty text instead of "undefined".
  const time = inZone(data?.fecha_marcaje, timeZone)?.format('HH:mm');
  return (
    <Card contentStyle={styles.content} testID="MarkingCard">
      {data ? (
        <View style={styles.row}>
          <Text style={styles.time}>{time}</Text>
          <Text style={styles.type}>{findType(markingTypes, data.codigo_tipo_marcaje)?.nombre_tipo_marcaje}</Text>
          {editMarking && (
            <Button
              icon={images.edit}
              onPress={editMarking}
              accessibityText={`${t('tutored_students_edit')} ${time ?? ''}`}
            />
          )}
        </View>
      ) : (
        <BasicPlaceholder small />
      )}
    </Card>
  );
}

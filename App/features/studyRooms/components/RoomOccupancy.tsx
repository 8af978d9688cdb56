/*
 * Draws up to three labelled cells side by side for one reading room: its capacity, the places
 * taken and a circle with the share taken. Each cell depends on its own number, so a room with
 * partial data shows just the cells it can fill. The caller chooses the colour of the circle, and
 * the text inside gets its colour from readableColor.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import { readableColor } from '../../../core/theme/readableColor';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { PercentCircle } from '../../../ui/indicators/PercentCircle';
import { takenPlaces } from '../rooms';
import type { ReadingRoom } from '../StudyRoomApi';

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    boxes: { flexDirection: 'row', gap: dimensions.margin_s },
    box: { flex: 1, alignItems: 'center', justifyContent: 'flex-end', gap: dimensions.margin_s / 2 },
    value: { flexGrow: 1, justifyContent: 'center' },
    number: { ...fonts.roboto_bold_24, color: colors.general_1 },
    label: { ...fonts.small, color: colors.general_2, textAlign: 'center' },
    percent: { ...fonts.mediumBold },
  });

/**
 * The accessible flag makes a screen reader treat the value and its label as one element. The
 * value grows to fill the cell, which keeps the label at the bottom even when the circle next to
 * it is taller than a number.
 */
function DataCard({ label, children }: { label: string; children: ReactNode }) {
  const styles = useStyles(getStyles);
  return (
    <View style={styles.box} accessible>
      <View style={styles.value}>{children}</View>
      <Text style={styles.label}>{label}</Text>
    </View>
  );
}

/** The places of a room, those that are taken, and how full that makes it. */
export function RoomOccupancy({ room, color }: { room: ReadingRoom; color: string }) {
  const { colors, dimensions } = useTheme().theme;
  const styles = useStyles(getStyles);
  // The typeof tests below let 0 through, where a plain truth test would drop the cell of an empty
  // room. Wrong counters are handled in two ways: a count of -3 is shown as 0 by takenPlaces,
  // while a negative share leaves the circle out. A share above 1, such as 1.25, is passed on as
  // it is.
  const { maxCapacity, currentCapacity, percentageCapacity: taken } = room;
  return (
    <View style={styles.boxes}>
      {typeof maxCapacity === 'number' && (
        <DataCard label={t('study_rooms_spots')}>
          <Text style={styles.number}>{maxCapacity}</Text>
        </DataCard>
      )}
      {typeof currentCapacity === 'number' && (
        <DataCard label={t('study_rooms_occupied')}>
          <Text style={styles.number}>{takenPlaces(room)}</Text>
        </DataCard>
      )}
      {typeof taken === 'number' && taken >= 0 && (
        <DataCard label={t('study_rooms_occupation')}>
          <PercentCircle
            percent={taken}
            color={color}
            borderWidth={dimensions.margin_s / 2}
            radius={dimensions.icon_size_medium}
            showPercentText
            styleText={[styles.percent, { color: readableColor(color, colors.base) }]}
          />
        </DataCard>
      )}
    </View>
  );
}

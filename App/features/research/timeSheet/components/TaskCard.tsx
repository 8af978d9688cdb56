/*
 * Draws one task as a card with its state, titles, project and hours of the month. Where the hours
 * go depends on `children`: without a counter they belong to the pressable body, and with one they
 * share a row below it, so that the counter lies outside the part that takes `onPress`. The hours
 * come from one of two pairs of fields, and texts that are absent take up no line.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { writeNumber } from '../../../../core/i18n/numbers';
import { t } from '../../../../core/i18n/Translator';
import type { Theme } from '../../../../core/theme/Theme';
import { useTheme } from '../../../../core/theme/ThemeProvider';
import { useStyles } from '../../../../core/theme/useStyles';
import { Card } from '../../../../ui/cards/Card';
import { CardBody } from '../../../../ui/cards/CardBody';
import { IconTextItem } from '../../../../ui/cards/IconTextItem';
import { StatusBox } from '../../../../ui/indicators/StatusBox';
import { ThemeIcon } from '../../../../ui/pictures/ThemeIcon';
import type { RegisterTask } from '../RegisterScheduleApi';

interface TaskCardProps {
  data: RegisterTask;
  /**
   * Bound to the body of the card, not to the row with the counter.
   */
  onPress: () => void;
  /** The task's counter. */
  children?: ReactNode;
}

/**
 * In the bottom row, `marginLeft: 'auto'` pushes the counter to the far end, and `flexWrap` lets
 * it drop to a line of its own when the hours leave too little room.
 */
const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    card: { marginHorizontal: dimensions.margin_m, marginVertical: dimensions.margin_s / 2 },
    content: { padding: 0 },
    heading: { flexDirection: 'row', alignItems: 'flex-start', gap: dimensions.margin_s },
    titles: { flex: 1, gap: dimensions.margin_s / 2 },
    title: { ...fonts.medium, color: colors.general_1 },
    subtitle: { ...fonts.regular, color: colors.general_1 },
    project: { ...fonts.regular, color: colors.general_2 },
    bottom: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      alignItems: 'center',
      gap: dimensions.margin_s,
      padding: dimensions.margin_m,
      paddingTop: 0,
    },
    counter: { marginLeft: 'auto' },
    hours: { gap: dimensions.margin_s / 2 },
    laterHours: { marginTop: dimensions.margin_m },
    line: { flexDirection: 'row', gap: dimensions.margin_s / 2 },
    label: { ...fonts.regular, color: colors.general_2 },
    value: { ...fonts.regular, color: colors.general_1 },
  });

/**
 * Used in both layouts of the card; it renders nothing when the task has no complete pair of
 * hours.
 */
function MonthHours({ data }: Pick<TaskCardProps, 'data'>) {
  const { images } = useTheme().theme;
  const styles = useStyles(getStyles);
  // Each pair holds the reported hours and then the planned ones. The order matters, since the
  // first complete pair wins.
  const pairs = [
    [data.horas_imputadas_mes, data.horas_planificadas_mes],
    [data.horas_mensuales_reportadas, data.horas_mensuales_planificadas],
  ];
  // Both numbers must come from the same pair. With [12, null] and [10, 20], 10 and 20 are shown,
  // not 12 and 20. Zero counts as a number, so [0, 20] is complete.
  const [reported, planned] = pairs.find((pair) => pair.every((hours) => hours !== undefined && hours !== null)) ?? [];
  // A pair is found as a whole or not at all, so this test covers `planned` too.
  if (reported === undefined) return null;
  return (
    <View style={styles.hours}>
      <IconTextItem icon={images.calendar} text={t('register_schedule_monthly_date')} />
      <View style={styles.line}>
        <Text style={styles.label}>{`${t('register_schedule_reported_hours')}:`}</Text>
        <Text style={styles.value}>{writeNumber(reported)}</Text>
      </View>
      <View style={styles.line}>
        <Text style={styles.label}>{`${t('register_schedule_planned_hours')}:`}</Text>
        <Text style={styles.value}>{writeNumber(planned)}</Text>
      </View>
    </View>
  );
}

/**
 * The `!!` tests keep an empty text from being rendered by itself, which React Native doesn't
 * accept outside a `Text`.
 */
export function TaskCard({ data, onPress, children }: TaskCardProps) {
  const { colors, images } = useTheme().theme;
  const styles = useStyles(getStyles);
  const { nombre_tarea, nombre_actividad, nombre_grupo_trabajo, nombre_proyecto } = data;
  // The colour follows `estado_convocatoria`, while the label shows `descripcion_estado`. A state
  // without an entry here, or none at all, gets blue.
  const statusColors: Record<string, string> = { Cerrada: colors.status_red, Abierta: colors.status_green };
  return (
    <Card containerStyle={styles.card} contentStyle={styles.content} testID="TaskCard">
      <CardBody onPress={onPress}>
        {!!data.descripcion_estado && (
          <StatusBox
            small
            label={data.descripcion_estado}
            color={statusColors[data.estado_convocatoria ?? ''] ?? colors.status_blue}
          />
        )}
        <View style={styles.heading}>
          <View style={styles.titles}>
            {!!nombre_tarea && (
              <Text style={styles.title} accessibilityRole="header">
                {nombre_tarea}
              </Text>
            )}
            {[nombre_actividad, nombre_grupo_trabajo].map(
              (name, index) =>
                !!name && (
                  <Text key={index} style={styles.subtitle}>
                    {name}
                  </Text>
                ),
            )}
            {!!nombre_proyecto && <Text style={styles.project}>{nombre_proyecto}</Text>}
          </View>
          <ThemeIcon icon={images.chevronRight} />
        </View>
        {!children && (
          <View style={styles.laterHours}>
            <MonthHours data={data} />
          </View>
        )}
      </CardBody>
      {children && (
        <View style={styles.bottom}>
          <MonthHours data={data} />
          <View style={styles.counter}>{children}</View>
        </View>
      )}
    </Card>
  );
}

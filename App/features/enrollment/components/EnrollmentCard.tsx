/*
 * Draws how the enrolment in one study plan stands: its state, its title and its appointments. As
 * a full card it offers calendar buttons and a link to enrol; as a widget it has no buttons and
 * the whole card opens that link. The configuration decides whether the link is offered in either
 * form.
 */
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { showWord } from '../../../core/i18n/knownWords';
import { useAppSelector } from '../../../core/store/hooks';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { AddToCalendarButton } from '../../../ui/buttons/AddToCalendarButton';
import { ActionSubject } from '../../../ui/buttons/actionSubject';
import { Card } from '../../../ui/cards/Card';
import { IconTextItem } from '../../../ui/cards/IconTextItem';
import { StatusBox } from '../../../ui/indicators/StatusBox';
import { openOutside } from '../../../ui/openOutside';
import { BasicPlaceholder } from '../../../ui/placeholders/BasicPlaceholder';
import { describeAppointment } from '../describeAppointment';
import type { EnrollmentRecord } from '../EnrollmentApi';
import { AcademicButtons } from './AcademicButtons';

/**
 * Compared with the word as it comes from the back end, before showWord makes it fit to show.
 */
const EXPIRED = 'Expirada';

interface EnrollmentCardProps {
  /** A placeholder stands in its place until it has come. */
  data?: EnrollmentRecord;
  /** Without buttons: the whole card leads to the enrolment. */
  showWidget?: boolean;
  style?: StyleProp<ViewStyle>;
}

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    card: { minHeight: dimensions.card_s },
    widgetCard: { minHeight: dimensions.size_156 },
    title: { ...fonts.medium, color: colors.general_1, marginBottom: dimensions.margin_s },
    appointment: {
      flexDirection: 'row',
      alignItems: 'center',
      minHeight: dimensions.margin_l,
      marginBottom: dimensions.margin_s / 2,
    },
    date: { flex: 1 },
  });

/**
 * Red is the fallback and not just the colour of "Expirada": a state that isn't known here turns
 * red as well.
 */
function stateColor(state: string, { status_green, status_blue, status_red }: Theme['colors']): string {
  if (state === 'Realizada') return status_green;
  return state === 'Abierta' ? status_blue : status_red;
}

/**
 * The hooks come before any look at the data, so they run in the same order for the placeholder
 * and the filled card.
 */
export function EnrollmentCard({ data, showWidget, style }: EnrollmentCardProps) {
  const { colors, images } = useTheme().theme;
  const styles = useStyles(getStyles);
  const zone = useAppSelector(({ user }) => user.timeZone);
  // Until the configuration is there, or if it lacks the enrolment part, this is false and no link
  // is offered.
  const showsLink = useAppSelector(({ config }) => !!config.appConfig?.enrollment?.showEnrollmentButton);

  // Data that hasn't come is read as an empty record, so the lines below need no check of their
  // own.
  const { nombre_programa, estado_matricula: state, enlace_automatricula, citas } = data ?? {};
  const appointments = citas ?? [];
  // What matters about the others is whether there are any, as that decides where the calendar
  // buttons go. With no appointments, first is undefined.
  const [first, ...others] = appointments;
  // Null takes away both uses of the link: the button on the full card and the press on the
  // widget.
  const link = showsLink ? enlace_automatricula : null;
  // An expired enrolment keeps its state and dates but loses the calendar and link buttons alike.
  const hasButtons = !showWidget && state !== EXPIRED;
  const title = nombre_programa ?? '';
  // With two appointments, each line gets its own small calendar button, and AcademicButtons is
  // given a null start so that it adds no third. With one, the line has none and AcademicButtons
  // gets the dates, placing the button beside the link. The position serves as key since an
  // appointment has no id. A widget without a link gets no onPress, so it doesn't react to a press
  // that would lead nowhere.
  return (
    <Card
      containerStyle={style}
      style={showWidget ? styles.widgetCard : styles.card}
      adjustToContainer={showWidget}
      onPress={showWidget && link ? () => openOutside(link) : undefined}
      testID="EnrollmentCard"
    >
      {data ? (
        <>
          {!!state && <StatusBox small label={showWord(state)} color={stateColor(state, colors)} />}
          <Text style={styles.title} accessibilityRole="header">
            {title}
          </Text>
          {appointments.map((appointment, index) => (
            <View key={index} style={styles.appointment}>
              <IconTextItem icon={images.calendar} text={describeAppointment(appointment, zone)} style={styles.date} />
              {hasButtons && others.length > 0 && (
                <ActionSubject value={describeAppointment(appointment, zone)}>
                  <AddToCalendarButton
                    title={title}
                    startDate={appointment.fecha_desde}
                    endDate={appointment.fecha_hasta}
                    showLabel={false}
                  />
                </ActionSubject>
              )}
            </View>
          ))}
          {hasButtons && (
            <ActionSubject value={title}>
              <AcademicButtons
                title={title}
                startDate={others.length > 0 ? null : first?.fecha_desde}
                endDate={first?.fecha_hasta}
                link={link}
              />
            </ActionSubject>
          )}
        </>
      ) : (
        <BasicPlaceholder />
      )}
    </Card>
  );
}

/*
 * Draws one milestone as a card with its status, name, leaders, progress, delivery date and
 * project, and buttons for the calendar and for mail. It is used both in the list, where a press
 * opens the detail screen, and on that screen itself, where no press handler is given. Everything
 * shown comes from the milestone passed in, apart from the time zone, which is read from the
 * store. Parts without data are mostly left out one by one.
 */
import { StyleSheet, Text } from 'react-native';
import { capitalize } from '../../../../core/capitalize';
import { parseFullDateReducedFormat } from '../../../../core/DateUtils';
import { writeCount, writeNumber } from '../../../../core/i18n/numbers';
import { t } from '../../../../core/i18n/Translator';
import { useAppSelector } from '../../../../core/store/hooks';
import type { Theme } from '../../../../core/theme/Theme';
import { useTheme } from '../../../../core/theme/ThemeProvider';
import { useStyles } from '../../../../core/theme/useStyles';
import { inZone } from '../../../../core/zoneDates';
import { AddToCalendarButton } from '../../../../ui/buttons/AddToCalendarButton';
import { ActionSubject } from '../../../../ui/buttons/actionSubject';
import { EmailButton } from '../../../../ui/buttons/EmailButton';
import { Card } from '../../../../ui/cards/Card';
import { CardBody } from '../../../../ui/cards/CardBody';
import { CardTitle } from '../../../../ui/cards/CardTitle';
import { StatusBox } from '../../../../ui/indicators/StatusBox';
import { Fact } from '../../../shared/requests/Fact';
import { CardButtons } from '../../shared/CardButtons';
import { ProjectRow } from '../../shared/ProjectRow';
import type { Milestone } from '../MilestonesApi';

interface MilestoneCardProps {
  data: Milestone;
  /**
   * Without it the title has no arrow, as on the detail screen.
   */
  onPress?: () => void;
}

/**
 * Half of margin_s above and below adds up to one whole margin_s between two cards, since margins
 * do not collapse in React Native: 8 would give 4 + 4. The detail screen subtracts this half from
 * its own top margin. The content has no padding, so the project row brings its own.
 */
const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    card: { marginHorizontal: dimensions.margin_m, marginVertical: dimensions.margin_s / 2 },
    content: { padding: 0 },
    about: { gap: dimensions.margin_s },
    leaders: { ...fonts.regular, color: colors.general_2 },
    project: { paddingHorizontal: dimensions.margin_m, paddingBottom: dimensions.margin_m },
    status: { marginBottom: 0 },
  });

/** "60% (2 attached files)" */
function writeProgress({ porcentaje_hito: percentage, archivos_hito: files }: Milestone): string | undefined {
  // A missing list gives no text at all, even if the percentage is known. An empty list goes on
  // and is written with a count of 0.
  if (!files) return undefined;
  // Compared value by value and not by truthiness, because 0 is a real percentage and has to
  // appear as "0%".
  const isKnown = percentage !== undefined && percentage !== null && percentage !== '';
  // The space belongs to the percentage, so an unknown one with two files starts directly with the
  // bracket: "(2 attached files)".
  return `${isKnown ? `${writeNumber(percentage)}% ` : ''}(${writeCount(files.length, 'milestones_attached_files')})`;
}

/** What a project has to deliver. */
export function MilestoneCard({ data, onPress }: MilestoneCardProps) {
  const { colors, fonts, images } = useTheme().theme;
  const styles = useStyles(getStyles);
  const zone = useAppSelector(({ user }) => user.timeZone);
  // Text for display, and also the test for whether the calendar button appears. The button itself
  // gets the unformatted date.
  const delivery = parseFullDateReducedFormat(inZone(data.fecha_entrega, zone));
  // The `!!` turns an empty or missing text into false, which React renders as nothing, where a
  // bare string would stand outside a Text. The project row is placed after CardBody, so it is not
  // among the children of the part that takes onPress. A missing project is passed on as it is and
  // not wrapped, which would make a list holding null. ActionSubject gives the buttons the
  // milestone's name.
  return (
    <Card containerStyle={styles.card} contentStyle={styles.content} testID="MilestoneCard">
      <CardBody style={styles.about} onPress={onPress}>
        {!!data.estado_hito && (
          <StatusBox
            small
            label={capitalize(data.estado_hito)}
            color={colors.general_3}
            textColor={colors.general_1}
            style={styles.status}
          />
        )}
        <CardTitle hasArrow={!!onPress}>{data.nombre_hito}</CardTitle>
        {!!data.responsable_hito && (
          <Text style={styles.leaders}>{`${t('milestones_leaders')}: ${data.responsable_hito}`}</Text>
        )}
        <Fact icon={images.pieChart} label="projects_date_label" value={writeProgress(data)} />
        <Fact icon={images.calendar} label="milestones_delivery_date" value={delivery} />
      </CardBody>
      <ProjectRow
        projects={data.proyecto && [data.proyecto]}
        caption={t('milestones_project')}
        style={styles.project}
      />
      <ActionSubject value={data.nombre_hito}>
        <CardButtons>
          {!!delivery && (
            <AddToCalendarButton
              title={data.nombre_hito ?? ''}
              startDate={data.fecha_entrega}
              label={t('calendar_end_date_button_short')}
            />
          )}
          <EmailButton small label={t('milestones_mail_button')} labelStyle={fonts.regular} />
        </CardButtons>
      </ActionSubject>
    </Card>
  );
}

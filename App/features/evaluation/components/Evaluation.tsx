/*
 * Renders one survey inside its subject's card: a status box, the teacher with the link to the
 * survey, and the days on which it is open. The pending status decides between the two main forms,
 * since a pending survey can offer the link while one with another status gets the box.
 */
import { StyleSheet, Text, View } from 'react-native';
import { showWord } from '../../../core/i18n/knownWords';
import { t } from '../../../core/i18n/Translator';
import { useAppSelector } from '../../../core/store/hooks';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { ActionSubject } from '../../../ui/buttons/actionSubject';
import { LinkButton } from '../../../ui/buttons/LinkButton';
import { IconTextItem } from '../../../ui/cards/IconTextItem';
import { StatusBox } from '../../../ui/indicators/StatusBox';
import { isPending, surveyDays } from '../surveys';
import { type EvaluationGroup, TeachingEvaluationStatuses } from '../TeachingEvaluationApi';

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: dimensions.margin_m },
    teacher: { ...fonts.regular, color: colors.general_1, flex: 1 },
    days: { marginTop: dimensions.margin_s / 2 },
  });

/** Whom a survey is about, when it is open, and the way to it while it can be answered. */
export function Evaluation({ data }: { data: EvaluationGroup }) {
  const { colors, images } = useTheme().theme;
  const styles = useStyles(getStyles);
  // The days depend on the user's zone: a survey that starts late in the evening in UTC may start
  // on the next day for the user.
  const zone = useAppSelector((state) => state.user.timeZone);
  const { nombre_profesor, link_survey, estado_encuesta } = data;
  // Unknown days come as empty strings and are filtered out before joining, so a survey with just
  // a start reads "12/06/2025" without a loose dash, and one without dates gives '', which hides
  // the calendar line.
  const days = surveyDays(data, zone).filter(Boolean).join(' - ');
  // COMPLETADA gets a green box, and CADUCADA or a status not known here a grey one. Without a
  // status there is neither box nor link, because isPending is false for it too. A pending survey
  // without a link shows just the teacher and the days.
  return (
    <View testID="Evaluation">
      {!!estado_encuesta && !isPending(data) && (
        <StatusBox
          small
          label={showWord(estado_encuesta)}
          color={estado_encuesta === TeachingEvaluationStatuses.completed ? colors.status_green : colors.general_2}
        />
      )}
      <View style={styles.row}>
        <Text style={styles.teacher}>{nombre_profesor}</Text>
        {isPending(data) && !!link_survey && (
          <ActionSubject value={nombre_profesor}>
            <LinkButton link={link_survey} label={t('teaching_evaluation_link')} showIcon={false} />
          </ActionSubject>
        )}
      </View>
      {!!days && <IconTextItem icon={images.calendar} text={days} style={styles.days} />}
    </View>
  );
}

/*
 * Draws the description of a course in two sizes: short for the list cards and, with showAll, in
 * full for its own screen. The status decides the rest: a requested course shows the state of the
 * request and the chosen edition. In the short form, facts appear only for available courses and
 * the sections only for those not requested. The full form shows both for any status.
 */
import { StyleSheet, Text, View } from 'react-native';
import { showWord } from '../../../core/i18n/knownWords';
import { t } from '../../../core/i18n/Translator';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { StatusBox } from '../../../ui/indicators/StatusBox';
import { BrandLineIcon } from '../../../ui/pictures/BrandLineIcon';
import { ThemeIcon } from '../../../ui/pictures/ThemeIcon';
import type { TrainingItem } from '../TrainingApi';
import type { TrainingStatus } from '../trainingSlice';
import { labelled } from '../trainingTexts';
import { TrainingRequestedEdition } from './TrainingRequestedEdition';
import { TrainingSections } from './TrainingSections';

/**
 * Compared with the state as the service sends it, before showWord turns it into a label, so it
 * must keep this exact spelling.
 */
const ACCEPTED = 'Aceptada';

interface TrainingContentProps {
  data: TrainingItem;
  status: TrainingStatus;
  /** On the course's own screen. */
  showAll?: boolean;
}

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    head: { flexDirection: 'row', alignItems: 'center', gap: dimensions.margin_s },
    titles: { flex: 1 },
    title: { ...fonts.medium, color: colors.general_1 },
    detailTitle: { ...fonts.bold, color: colors.general_1 },
    observations: { ...fonts.regular, color: colors.general_2, marginVertical: dimensions.margin_s / 2 },
    facts: { gap: dimensions.margin_s / 2 },
    fact: { ...fonts.regular, color: colors.general_2 },
    detailFact: { ...fonts.mediumRegular, color: colors.general_2 },
    block: { marginTop: dimensions.margin_m },
  });

/**
 * Any state other than the accepted one, unknown ones included, gets the grey box with the warning
 * icon. Only an exact match turns green.
 */
function RequestState({ state }: { state: string }) {
  const { colors, images } = useTheme().theme;
  return state === ACCEPTED ? (
    <StatusBox small label={showWord(state)} color={colors.status_green} textColor={colors.white} />
  ) : (
    <StatusBox
      small
      label={showWord(state)}
      color={colors.general_3}
      textColor={colors.general_2}
      icon={images.alertTriangle}
    />
  );
}

/** What a course is about, in the lists and on its own screen. */
export function TrainingContent({ data, status, showAll }: TrainingContentProps) {
  const { images } = useTheme().theme;
  const styles = useStyles(getStyles);
  const isRequested = status === 'Requested';
  // In a list showAll is false or undefined, which puts that value in place of the category; the
  // filter then removes it along with any fact that came out empty. The category is therefore seen
  // only in the full form.
  const facts = [
    showAll && labelled(t('training_category'), data.tipo_formacion),
    labelled(t('training_subplan'), data.subplan_formacion),
    labelled(t('training_addressee'), data.destinatario),
  ].filter(Boolean);
  // The checks with a double negation keep an empty text from being rendered straight into a View,
  // where React Native does not allow strings. The observations are cut to one line in a list and
  // unlimited in full. The chevron is missing on completed courses and in the full form. The facts
  // are one accessible element, so a screen reader reads them together.
  return (
    <View testID="TrainingContent">
      {isRequested && !!data.estado_solicitud && <RequestState state={data.estado_solicitud} />}
      <View style={styles.head}>
        <View style={styles.titles}>
          <Text style={showAll ? styles.detailTitle : styles.title} accessibilityRole="header">
            {data.titulo_formacion}
          </Text>
          {!!data.observaciones && (
            <Text style={styles.observations} numberOfLines={showAll ? undefined : 1}>
              {data.observaciones}
            </Text>
          )}
        </View>
        {!showAll && status !== 'Completed' && <ThemeIcon icon={images.chevronRight} />}
      </View>
      {(showAll || status === 'Available') && (
        <>
          <BrandLineIcon />
          <View style={styles.facts} accessible>
            {facts.map((fact, index) => (
              <Text key={index} style={showAll ? styles.detailFact : styles.fact}>
                {fact}
              </Text>
            ))}
          </View>
        </>
      )}
      {(showAll || !isRequested) && (
        <View style={styles.block}>
          <TrainingSections data={data} status={status} showAll={showAll} />
        </View>
      )}
      {isRequested && (
        <View style={styles.block}>
          <TrainingRequestedEdition data={data} showAll={showAll} />
        </View>
      )}
    </View>
  );
}

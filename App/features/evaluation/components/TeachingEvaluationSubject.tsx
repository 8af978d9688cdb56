/*
 * Draws one card for a subject, with its title on top and its surveys below one another. Each
 * survey gets its activity and group as far as they are known, and the Evaluation component adds
 * teacher, status, link and days. The data comes from parseEvaluations, so the card holds either
 * the pending surveys of the subject or the others, and the same subject can have a card in both
 * sections.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { Card } from '../../../ui/cards/Card';
import { BrandLineIcon } from '../../../ui/pictures/BrandLineIcon';
import { SubjectTitle } from '../../shared/academic/SubjectTitle';
import { describeGroup } from '../../shared/academic/subject';
import type { EvaluatedSubject } from '../surveys';
import { Evaluation } from './Evaluation';

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    card: { marginHorizontal: dimensions.margin_m, marginVertical: dimensions.margin_s / 2 },
    survey: { gap: dimensions.margin_s / 2 },
    next: {
      marginTop: dimensions.margin_m,
      paddingTop: dimensions.margin_m,
      borderTopWidth: dimensions.border_m,
      borderTopColor: colors.general_3,
    },
    activity: { ...fonts.mediumSmall, color: colors.general_1 },
    group: { ...fonts.regular, color: colors.general_2 },
  });

/** A subject with the surveys about its teachers. */
export function TeachingEvaluationSubject({ data }: { data: EvaluatedSubject }) {
  const styles = useStyles(getStyles);
  // No guard is needed for grupos: EvaluatedSubject requires the array, while in the raw answer it
  // may be null.
  return (
    <Card containerStyle={styles.card} testID="TeachingEvaluationSubject">
      <SubjectTitle subject={data} />
      <BrandLineIcon />
      {data.grupos.map((group, index) => {
        // describeGroup expects the identifier as identificador_grupo, so it is renamed on the
        // way.
        const { nombre_actividad, nombre_grupo, identificador_grupo_actividad } = group;
        // The position serves as key, as the identifier is optional and several teachers of one
        // group would share it. The dividing line belongs to each survey but the first, so three
        // surveys have two lines.
        return (
          <View key={index} style={[styles.survey, index > 0 && styles.next]}>
            {!!nombre_actividad && <Text style={styles.activity}>{nombre_actividad}</Text>}
            {!!nombre_grupo && (
              <Text style={styles.group}>
                {describeGroup({ identificador_grupo: identificador_grupo_actividad, nombre_grupo })}
              </Text>
            )}
            <Evaluation data={group} />
          </View>
        );
      })}
    </Card>
  );
}

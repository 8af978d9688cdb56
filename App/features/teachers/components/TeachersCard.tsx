/*
 * Shows one subject in a panel, with a card for each teacher or a line of text when there are
 * none. It keeps no state: the subject comes from the parent, and the navigation object is fetched
 * here and handed to the cards.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, Text, View } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { StudentCard } from '../../../ui/cards/StudentCard';
import { SubjectPanel } from '../../shared/academic/SubjectPanel';
import type { TaughtSubject } from '../../shared/academic/TeachersApi';

/**
 * The gap separates the teacher cards from one another, while the top margin sets the group off
 * from what the panel draws above it.
 */
const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    teachers: { gap: dimensions.margin_m, marginTop: dimensions.margin_s },
    nobody: { ...fonts.regular, color: colors.general_2 },
  });

/** A subject with those who teach it, and how to reach them. */
export function TeachersCard({ data }: { data: TaughtSubject }) {
  const styles = useStyles(getStyles);
  const navigation = useNavigation();
  // A missing, null or empty profesores leads to the same text, since the length is then undefined
  // or 0. A teacher without idg_riu takes the position in the list as key.
  return (
    <SubjectPanel subject={data} testID="TeachersCard">
      {data.profesores?.length ? (
        <View style={styles.teachers}>
          {data.profesores.map((teacher, index) => (
            <StudentCard
              key={teacher.idg_riu ?? index}
              data={teacher}
              isInCard
              navigation={navigation}
              accessibilityRole="text"
            />
          ))}
        </View>
      ) : (
        <Text style={styles.nobody}>{t('teachers_empty')}</Text>
      )}
    </SubjectPanel>
  );
}

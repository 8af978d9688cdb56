/*
 * Draws the hits of a search within one subject: a panel for each group that has any, with the
 * cards of its students inside the group's row. Pressing the row hands the group to the caller,
 * while the cards get the navigation themselves.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { StudentCard } from '../../../ui/cards/StudentCard';
import { GroupRow } from '../../shared/academic/GroupRow';
import { SubjectPanel } from '../../shared/academic/SubjectPanel';
import type { AcademicSubject, SubjectGroup } from '../../shared/academic/subject';

interface SearchStudentsCardProps {
  data: AcademicSubject;
  onPress: (group: SubjectGroup) => void;
}

const getStyles = ({ dimensions }: Theme) =>
  StyleSheet.create({ students: { gap: dimensions.margin_m, marginTop: dimensions.margin_m } });

/** The students that were found in a subject, group by group. */
export function SearchStudentsCard({ data, onPress }: SearchStudentsCardProps) {
  const navigation = useNavigation();
  const styles = useStyles(getStyles);
  // Groups without hits are dropped before the panels are made: of three groups with 2, 0 and 1
  // students, two panels remain, each under the subject's title. A subject without `grupos`
  // returns undefined.
  return data.grupos
    ?.filter(({ alumnos }) => alumnos?.length)
    .map((group, index) => (
      <SubjectPanel key={index} subject={data} testID="SearchStudentsCard">
        <GroupRow group={group} onPress={() => onPress(group)} isFirst>
          <View style={styles.students}>
            {group.alumnos?.map((student, position) => (
              <StudentCard
                key={student.codigo_persona ?? position}
                data={student}
                isInCard
                navigation={navigation}
                accessibilityRole="text"
              />
            ))}
          </View>
        </GroupRow>
      </SubjectPanel>
    ));
}

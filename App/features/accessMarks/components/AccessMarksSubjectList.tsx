/*
 * Stacks a card for each subject of a phase or programme, and draws nothing when there are none.
 */
import { StyleSheet, View } from 'react-native';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import type { AccessSubjectMark } from '../AccessMarksApi';
import { AccessMarksSubjectCard } from './AccessMarksSubjectCard';

const getStyles = ({ dimensions }: Theme) => StyleSheet.create({ list: { gap: dimensions.margin_m } });

export function AccessMarksSubjectList({ subjects }: { subjects?: AccessSubjectMark[] | null }) {
  const styles = useStyles(getStyles);
  // Covers null, undefined and an empty array. Returning null rather than an empty `View` also
  // keeps the `gap` of the surrounding section from leaving a blank space.
  if (!subjects?.length) return null;
  return (
    <View style={styles.list} testID="accessMarksSubjectList">
      {subjects.map((subject, index) => (
        <AccessMarksSubjectCard key={index} data={subject} />
      ))}
    </View>
  );
}

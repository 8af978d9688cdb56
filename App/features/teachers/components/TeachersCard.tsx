import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { StudentCard } from '../../../ui/cards/StudentCard';
import { SubjectPanel } from '../../shared/academic/SubjectPanel';
import type { TaughtSubject } from '../../shared/academic/TeachersApi';

const getStyles = ({ dimensions }: Theme) =>
  StyleSheet.create({ teachers: { gap: dimensions.margin_m, marginTop: dimensions.margin_s } });

/** A subject with those who teach it, and how to reach them. */
export function TeachersCard({ data }: { data: TaughtSubject }) {
  const styles = useStyles(getStyles);
  const navigation = useNavigation();
  return (
    <SubjectPanel subject={data} testID="TeachersCard">
      {!!data.profesores?.length && (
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
      )}
    </SubjectPanel>
  );
}

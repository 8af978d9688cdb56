import { type ReactNode, use } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { ActionSubject } from '../../../ui/buttons/actionSubject';
import { Touchable } from '../../../ui/buttons/Touchable';
import { ThemeIcon } from '../../../ui/pictures/ThemeIcon';
import { NoStudents } from './NoStudents';
import { describeGroup, type SubjectGroup } from './subject';

interface GroupRowProps {
  group: SubjectGroup;
  /** The text that tells how many students the group has, if that is known; null when it has none. */
  students?: string | null;
  onPress?: () => void;
  /** A line parts it from the group above. */
  isFirst?: boolean;
  /** What one can do with the group, or who is in it. */
  children?: ReactNode;
}

const getStyles = ({ colors, dimensions, fonts }: Theme) =>
  StyleSheet.create({
    next: {
      marginTop: dimensions.margin_m,
      paddingTop: dimensions.margin_m,
      borderTopWidth: dimensions.border_ml,
      borderTopColor: colors.general_3,
    },
    row: { flexDirection: 'row', alignItems: 'center', gap: dimensions.margin_s },
    texts: { flex: 1, gap: dimensions.margin_s / 2 },
    activity: { ...fonts.regular, color: colors.general_1 },
    line: { ...fonts.regular, color: colors.general_2 },
  });

/** One group in the panel of its subject. */
export function GroupRow({ group, students, onPress, isFirst, children }: GroupRowProps) {
  const { images } = useTheme().theme;
  const styles = useStyles(getStyles);
  const name = describeGroup(group);
  const subject = use(ActionSubject);
  const texts = (
    <View style={styles.texts}>
      {!!group.nombre_actividad && <Text style={styles.activity}>{group.nombre_actividad}</Text>}
      {!!name && <Text style={styles.line}>{name}</Text>}
      {!!students && <Text style={styles.line}>{students}</Text>}
      {students === null && <NoStudents label={t('assist_control_no_students')} />}
    </View>
  );
  return (
    <View style={!isFirst && styles.next} testID="GroupRow">
      {onPress ? (
        <Touchable onPress={onPress} style={styles.row}>
          {texts}
          <ThemeIcon icon={images.chevronRight} />
        </Touchable>
      ) : (
        texts
      )}
      <ActionSubject value={[subject, group.nombre_actividad, name].filter(Boolean).join(', ')}>
        {children}
      </ActionSubject>
    </View>
  );
}

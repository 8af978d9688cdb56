/*
 * Shows one subject as a panel with a row for each of its groups. A group with at least one
 * student also gets its count and two buttons, one for the attendance so far and one for the roll
 * call. A press only reports the view and the group through `open`; the parent, which knows the
 * period and the subject, does the navigating.
 */
import { View } from 'react-native';
import { t } from '../../../core/i18n/Translator';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { Button } from '../../../ui/buttons/Button';
import { useButtonGrid } from '../../../ui/buttons/useButtonGrid';
import { GroupRow } from '../../shared/academic/GroupRow';
import { SubjectPanel } from '../../shared/academic/SubjectPanel';
import type { AcademicSubject, SubjectGroup } from '../../shared/academic/subject';

interface AssistControlSubjectProps {
  data: AcademicSubject;
  /**
   * Gets the whole group whose button was pressed, as the codes in it are needed to open the next
   * screen.
   */
  open: (view: 'assistance' | 'rollCall', group: SubjectGroup) => void;
}

/** A subject with its groups; those with students have a roll to call. */
export function AssistControlSubject({ data, open }: AssistControlSubjectProps) {
  const { images } = useTheme().theme;
  const styles = useButtonGrid();
  return (
    <SubjectPanel subject={data} testID="AssistControlSubject">
      {data.grupos?.map((group, index) => {
        // Undefined without a list and 0 for an empty one: both give `students` null and no
        // buttons, while 25 students give a text that starts with "25". The `!!` below keeps a
        // bare 0 from being handed on as something to render.
        const count = group.alumnos?.length;
        return (
          <GroupRow
            key={index}
            group={group}
            isFirst={index === 0}
            students={count ? `${count} ${t('assist_control_students')}` : null}
          >
            {!!count && (
              <View style={styles.frame}>
                <View style={styles.grid}>
                  <Button
                    small
                    icon={images.barChart}
                    label={t('assist_control_view_assistance')}
                    onPress={() => open('assistance', group)}
                    style={styles.button}
                  />
                  <Button
                    small
                    icon={images.checkSquare}
                    label={t('assist_control_view_roll_call')}
                    onPress={() => open('rollCall', group)}
                    style={styles.button}
                  />
                </View>
              </View>
            )}
          </GroupRow>
        );
      })}
    </SubjectPanel>
  );
}

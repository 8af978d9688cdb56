/*
 * Draws a subject's panel with one row for each group and hands the pressed group to the caller.
 */
import { t } from '../../../core/i18n/Translator';
import { GroupRow } from '../../shared/academic/GroupRow';
import { SubjectPanel } from '../../shared/academic/SubjectPanel';
import type { AcademicSubject, SubjectGroup } from '../../shared/academic/subject';

interface ListCardProps {
  data: AcademicSubject;
  onPress: (group: SubjectGroup) => void;
}

/** A subject with its groups; each leads to its students, if it has any. */
export const ListCard = ({ data, onPress }: ListCardProps) => (
  <SubjectPanel subject={data} testID="ListCard">
    {data.grupos?.map((group, index) => {
      // 0, as number or text, gives no `students` and no press. 12 gives "12" and the tag. A
      // missing count gives undefined, but the row can still be pressed, as there may be students.
      const { numero_alumnos_grupo: count } = group;
      const isEmpty = String(count) === '0';
      return (
        <GroupRow
          key={index}
          group={group}
          isFirst={index === 0}
          students={isEmpty ? null : count ? `${count} ${t('students_group_tag')}` : undefined}
          onPress={isEmpty ? undefined : () => onPress(group)}
        />
      );
    })}
  </SubjectPanel>
);

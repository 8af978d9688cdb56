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
      const hasStudents = Number(group.numero_alumnos_grupo) !== 0;
      return (
        <GroupRow
          key={index}
          group={group}
          isFirst={index === 0}
          students={hasStudents ? `${group.numero_alumnos_grupo} ${t('students_group_tag')}` : null}
          onPress={hasStudents ? () => onPress(group) : undefined}
        />
      );
    })}
  </SubjectPanel>
);

import { t } from '../../../core/i18n/Translator';
import { useAppSelector } from '../../../core/store/hooks';
import { FullButton } from '../../../ui/buttons/FullButton';
import type { GroupStudent } from '../../shared/academic/subject';
import { type AttendanceEntry, toRollCall } from '../marks';

interface SaveRollCallProps {
  students: readonly GroupStudent[];
  rollCall: string;
  save: (entries: AttendanceEntry[]) => void;
}

export function SaveRollCall({ students, rollCall, save }: SaveRollCallProps) {
  const marks = useAppSelector(({ assistControl }) => assistControl.rollCalls[rollCall]?.marks);
  return <FullButton title={t('save_button')} onPress={() => save(toRollCall(marks, students))} floatingBottom />;
}

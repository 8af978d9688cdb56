import isEqual from 'fast-deep-equal';
import { useAppSelector } from '../../../core/store/hooks';
import { useOnChange } from '../../../ui/hooks/useOnChange';
import { useWholeList } from '../../shared/lists/useWholeList';
import type { AnsweredList } from './registerScheduleSlice';

/** Asks for one of the time sheet's lists, and anew after each save and each long absence. */
export function useAnsweredList<Question, Item>(
  question: Question | null,
  request: (question: Question) => void,
  { question: answered, ...list }: AnsweredList<Question, Item>,
) {
  const changeCount = useAppSelector(({ registerSchedule }) => registerSchedule.changeCount);
  const shown = useWholeList(question, request, {
    ...list,
    isOwn: isEqual(answered, question),
    isRenewedAfterAbsence: true,
  });
  useOnChange(changeCount, shown.reload);
  return shown;
}

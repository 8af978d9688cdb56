import { useEffect, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import { DAY_FORMAT } from '../../../core/dayjs';
import { useAppSelector } from '../../../core/store/hooks';
import type { StoreState } from '../../../core/store/StoreState';
import { useClock } from '../../../ui/hooks/useClock';
import { useNewDay } from '../../../ui/hooks/useNewDay';
import { useOnChange } from '../../../ui/hooks/useOnChange';
import { useReturns } from '../../../ui/hooks/useReturns';
import { tellUnsaved, unsavedDays } from './unsavedDays';

interface ShownDay {
  day: string;
  isChosen: boolean;
  /** One goes on with it after a save, without having chosen it: a long absence ends that. */
  isSaved?: boolean;
}

/** The day that is filled in: until one is chosen it is today, or an earlier one whose hours aren't saved yet. */
export function useRegisterDay(openedOn?: string) {
  const today = useClock(DAY_FORMAT);
  const store = useStore<StoreState>();
  const getUnsaved = () => unsavedDays(store.getState().registerSchedule);
  const [{ day, isChosen, isSaved }, show] = useState<ShownDay>(() => ({
    day: openedOn ?? getUnsaved().at(-1) ?? today,
    isChosen: openedOn !== undefined && openedOn !== today,
  }));
  const changeCount = useAppSelector(({ registerSchedule }) => registerSchedule.changeCount);
  const { newPage: answer, loading } = useAppSelector(({ registerSchedule }) => registerSchedule.registerDaily);
  const [openedOver] = useState(answer);
  const isAnswered = answer !== null && answer !== openedOver && !loading;
  const toldOn = useRef<string>(undefined);

  const chooseDay = (chosen: string) => show({ day: chosen, isChosen: chosen !== today });
  // Whoever has saved an earlier day goes on with it: the next hours are for the tasks on show.
  useOnChange(changeCount, () => show({ day, isChosen: day !== today, isSaved: isSaved || !isChosen }));
  useOnChange(useReturns(), () => {
    toldOn.current = undefined;
    if (isSaved) show({ day, isChosen: false });
  });
  useNewDay(() => show({ day, isChosen: false }));
  // The answer may have brought the hours of a save that seemed to fail.
  useEffect(() => {
    if (!isChosen && day !== today && !getUnsaved().includes(day)) show({ day: today, isChosen });
  }, [today, answer, isChosen]);
  useEffect(() => {
    if (isChosen || !isAnswered || toldOn.current === today) return;
    toldOn.current = today;
    const unsaved = getUnsaved();
    // Hours for today would otherwise be counted on that day.
    if (unsaved.some((date) => date !== today)) tellUnsaved(unsaved);
  }, [today, isAnswered, isChosen]);

  return { today, day, chooseDay };
}

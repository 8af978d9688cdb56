import { useState } from 'react';
import { useAppSelector } from '../../../core/store/hooks';
import { monthsUntil, type Period } from '../../shared/rrhh/months';
import { useChoice } from '../../shared/useChoice';
import { todayIn } from './today';

const startOf = ({ startDate }: Period) => startDate;

/** The last twelve months, of which the current one is chosen until another one is. */
export function useMonths(chosenBefore?: string) {
  const zone = useAppSelector(({ user }) => user.timeZone);
  const [today] = useState(() => todayIn(zone));
  const [months] = useState(() => monthsUntil(today));
  const [month, chooseMonth] = useChoice(months, startOf, chosenBefore);
  return { today, months, month, chooseMonth };
}

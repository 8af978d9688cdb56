import { useState } from 'react';
import { today as currentDay } from '../../../core/clock';
import { monthsUntil, type Period } from '../../shared/rrhh/months';
import { useChoice } from '../../shared/useChoice';

const startOf = ({ startDate }: Period) => startDate;

/** The last twelve months, of which the current one is chosen until another one is. */
export function useMonths(chosenBefore?: string) {
  const [today] = useState(currentDay);
  const [months] = useState(() => monthsUntil(today));
  const [month, chooseMonth] = useChoice(months, startOf, chosenBefore);
  return { today, months, month, chooseMonth };
}

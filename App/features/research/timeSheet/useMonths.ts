import { useMemo, useState } from 'react';
import { monthsUntil } from '../../shared/rrhh/months';

/** The last twelve months, and the one on show: that of a day until another one is chosen, or else the current one. */
export function useMonths(today: string, day = today) {
  const months = useMemo(() => monthsUntil(today), [today]);
  const [chosen, chooseMonth] = useState<string>();
  const shown = chosen ?? day;
  const month = months.find(({ startDate, endDate }) => startDate <= shown && shown <= endDate) ?? months[0];
  return { months, month, chooseMonth };
}

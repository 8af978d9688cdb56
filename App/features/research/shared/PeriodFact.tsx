/*
 * Draws a period as one line with its two days, as they fall in the user's time zone.
 */
import { parseFullDateReducedFormat } from '../../../core/DateUtils';
import { useAppSelector } from '../../../core/store/hooks';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { inZone } from '../../../core/zoneDates';
import type { TranslationKey } from '../../../translations/en';
import { Fact } from '../../shared/requests/Fact';

interface PeriodFactProps {
  label?: TranslationKey;
  start?: string | null;
  end?: string | null;
}

/** "Period: 01/03/2025 - 30/06/2025"; nothing when either day isn't known. */
export function PeriodFact({ label, start, end }: PeriodFactProps) {
  const { images } = useTheme().theme;
  const zone = useAppSelector(({ user }) => user.timeZone);
  // The zone has to be applied before formatting: a moment near midnight may belong to another day
  // there, and the formatted text no longer holds the time.
  const [from, to] = [start, end].map((date) => parseFullDateReducedFormat(inZone(date, zone)));
  // If either day is empty, Fact gets that empty value and no half period.
  return <Fact icon={images.calendar} label={label} value={from && to && `${from} - ${to}`} />;
}

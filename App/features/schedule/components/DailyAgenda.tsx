/*
 * Shows the slots of the selected day as a list, with the foldable calendar as its header. The
 * calendar props carry the selected day, which picks the rows, the study plans and the days that
 * the empty message speaks of.
 */
import { useTheme } from '../../../core/theme/ThemeProvider';
import type { MonthCalendarProps } from '../../../ui/fields/MonthCalendar';
import { VirtualList } from '../../../ui/lists/VirtualList';
import { AgendaRow } from '../../shared/agenda/AgendaRow';
import type { AgendaDays } from '../scheduleSlice';
import type { Agenda } from '../useAgenda';
import { usePlanOfSubject } from '../usePlanOfSubject';
import { AgendaCalendar } from './AgendaCalendar';
import { AgendaMessage } from './AgendaMessage';

export interface AgendaViewProps {
  agenda: Agenda;
  calendar: MonthCalendarProps;
}

/**
 * One constant array for days without an entry, so that the list gets the same rows again on a new
 * render and not a fresh array.
 */
const NO_SLOTS: AgendaDays[string] = [];

/** The slots of a day. */
export function DailyAgenda({ agenda, calendar }: AgendaViewProps) {
  const { dimensions } = useTheme().theme;
  const { selectedDay } = calendar;
  const planOf = usePlanOfSubject(selectedDay);
  return (
    <VirtualList
      rows={agenda.days[selectedDay] ?? NO_SLOTS}
      renderHeader={() => <AgendaCalendar {...calendar} />}
      renderItem={(slot, index) => (
        <AgendaRow day={index === 0 ? selectedDay : undefined} data={slot} studyPlan={planOf(slot)} />
      )}
      renderEmptyMessage={<AgendaMessage group={agenda.group} days={[selectedDay]} tellsFree />}
      paddingBottom={dimensions.margin_m}
    />
  );
}

/*
 * Holds the selected day and the tab, and passes one agenda and one set of calendar props to
 * whichever view is open. The day thus survives a change of tab, while the view itself is mounted
 * anew.
 */
import { useState } from 'react';
import { DAY_FORMAT } from '../../../core/dayjs';
import { t } from '../../../core/i18n/Translator';
import { useAppSelector } from '../../../core/store/hooks';
import { TabBar } from '../../../ui/chips/TabBar';
import { useClock } from '../../../ui/hooks/useClock';
import { useParameters } from '../../../ui/hooks/useParameters';
import { Loading } from '../../../ui/messages/Loading';
import { ScreenView } from '../../../ui/screens/ScreenView';
import { ServiceHeader } from '../../shared/menuEntry';
import { DailyAgenda } from '../components/DailyAgenda';
import { WeeklyAgenda } from '../components/WeeklyAgenda';
import type { AgendaGroup } from '../ScheduleApi';
import { agendaOf } from '../scheduleSlice';
import { useAgenda } from '../useAgenda';

/**
 * A function, so the names are translated when the screen opens and not when the module loads.
 */
const getScheduleTabsMapping = () => [
  { name: t('schedule_daily'), View: DailyAgenda },
  { name: t('schedule_weekly'), View: WeeklyAgenda },
];

/** Known slots stay in view while they are asked for again. */
function LoadingMonth({ group }: { group: AgendaGroup }) {
  // The spinner shows only for months that are loading for the first time.
  const isLoading = useAppSelector(({ schedule }) =>
    Object.values(agendaOf(schedule, group).months).some((month) => month.isLoading && !month.isKnown),
  );
  return isLoading && <Loading />;
}

/** The timetable by day and by week: the person's own, or that of the group with which the screen was opened. */
export function ScheduleScreen() {
  const { groupCode, activityCode } = useParameters<'SCHEDULE'>() ?? {};
  const [tabs] = useState(getScheduleTabsMapping);
  const [tab, setTab] = useState(tabs[0]);
  const today = useClock(DAY_FORMAT);
  const agenda = useAgenda({ groupCode, activityCode }, today);
  // Undefined means today, so a screen left open past midnight moves on to the new day. A chosen
  // day stays.
  const [chosenDay, chooseDay] = useState<string>();
  return (
    <ScreenView>
      <ServiceHeader />
      <TabBar tabs={tabs} onSelectTab={setTab} />
      {tab && (
        <tab.View
          agenda={agenda}
          calendar={{
            selectedDay: chosenDay ?? today,
            // Pressing today clears the choice instead of storing the date. Calling load without a
            // month tries the shown month again if it has failed.
            onDayPress(day) {
              chooseDay(day === today ? undefined : day);
              agenda.load();
            },
            markedDays: agenda.markedDays,
            onMonthShown: agenda.load,
          }}
        />
      )}
      <LoadingMonth group={agenda.group} />
    </ScreenView>
  );
}

import { useState } from 'react';
import dayjs from '../../../core/dayjs';
import { t } from '../../../core/i18n/Translator';
import { TabBar } from '../../../ui/chips/TabBar';
import { DAY_FORMAT } from '../../../ui/fields/MonthCalendar';
import { useParameters } from '../../../ui/hooks/useParameters';
import { ScreenView } from '../../../ui/screens/ScreenView';
import { ServiceHeader } from '../../shared/menuEntry';
import { DailyAgenda } from '../components/DailyAgenda';
import { WeeklyAgenda } from '../components/WeeklyAgenda';
import { useAgenda } from '../useAgenda';

const getScheduleTabs = () => [
  { name: t('schedule_daily'), View: DailyAgenda },
  { name: t('schedule_weekly'), View: WeeklyAgenda },
];

/** The timetable by day and by week: the person's own, or that of the group with which the screen was opened. */
export function ScheduleScreen() {
  const { groupCode, activityCode } = useParameters<'SCHEDULE'>() ?? {};
  const agenda = useAgenda({ groupCode, activityCode });
  const [tabs] = useState(getScheduleTabs);
  const [tab, setTab] = useState(tabs[0]);
  const [selectedDay, setSelectedDay] = useState(() => dayjs().format(DAY_FORMAT));
  return (
    <ScreenView>
      <ServiceHeader />
      <TabBar tabs={tabs} onSelectTab={setTab} />
      {tab && (
        <tab.View
          agenda={agenda}
          calendar={{
            selectedDay,
            onDayPress(day) {
              setSelectedDay(day);
              agenda.load();
            },
            markedDays: agenda.markedDays,
            onMonthShown: agenda.load,
          }}
        />
      )}
    </ScreenView>
  );
}

/*
 * Lets a teacher mark who was there on a day and save it. Two requests follow each other: the
 * dates of the group give the range and the default day, and only with a day is there a question
 * for the list of students. Marks live in the store by roll call, apart from the list, and are
 * laid over it by the rows, the switch for all and the save button. The chosen day and the day
 * held by unsaved marks are kept in the route's parameters, and the rest is derived from them on
 * each render.
 */
import { useNavigation } from '@react-navigation/native';
import isEqual from 'fast-deep-equal';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useIsConnected } from '../../../core/config/useIsConnected';
import { parseFullDateReducedFormat } from '../../../core/DateUtils';
import { DAY_FORMAT } from '../../../core/dayjs';
import { t } from '../../../core/i18n/Translator';
import { useAppDispatch, useAppSelector, useSlice } from '../../../core/store/hooks';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { InfoBox } from '../../../ui/cards/InfoBox';
import { CalendarPicker } from '../../../ui/fields/CalendarPicker';
import { Header } from '../../../ui/headers/Header';
import type { SearchBarHandle } from '../../../ui/headers/SearchBar';
import { ShadowSearchBar } from '../../../ui/headers/ShadowSearchBar';
import { useChange } from '../../../ui/hooks/useChange';
import { useClock } from '../../../ui/hooks/useClock';
import { useLastKnown } from '../../../ui/hooks/useLastKnown';
import { useNewDay } from '../../../ui/hooks/useNewDay';
import { useOpening } from '../../../ui/hooks/useOpening';
import { useParameters } from '../../../ui/hooks/useParameters';
import { ErrorMessage } from '../../../ui/messages/ErrorMessage';
import { Loading } from '../../../ui/messages/Loading';
import { SearchErrorMessage } from '../../../ui/messages/SearchErrorMessage';
import { joinTexts } from '../../shared/event/eventDates';
import { PublishedList } from '../../shared/lists/PublishedList';
import { useWholeList } from '../../shared/lists/useWholeList';
import AssistControlActions, {
  AssistControlTypes,
  isSameGroup,
  isUnsaved,
  marksOf,
  rollCallOf,
} from '../assistControlSlice';
import { AssistControlSubHeader } from '../components/AssistControlSubHeader';
import { RollCallStudent } from '../components/RollCallStudent';
import { SaveRollCall } from '../components/SaveRollCall';
import { SwitchAll } from '../components/SwitchAll';
import type { AttendanceEntry } from '../marks';
import { isOffered, rollCallDays } from '../rollCallDays';
import { useAttendedGroup } from '../useAttendedGroup';
import { useUnsavedMarks } from '../useUnsavedMarks';

const styles = StyleSheet.create({ search: { marginHorizontal: 0 } });

/** Marks who of a group was there on a day. */
export function AssistControlRollCallScreen() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { dimensions, images } = useTheme().theme;
  const isConnected = useIsConnected();
  const timeZone = useAppSelector(({ user }) => user.timeZone);
  const { group, title } = useAttendedGroup();
  // Kept as one object because it has loading and error flags for both requests, and the code
  // below picks the one that counts.
  const stored = useSlice(
    'assistControl',
    'availableDates',
    'datesOf',
    'loadingDates',
    'isDatesServiceError',
    'groupData',
    'groupQuestion',
    'isGroupWhole',
    'loadingGroup',
    'isDetailServiceError',
  );

  // Dates of a group that was opened before stay in the store; they must not decide the day of
  // this one.
  const range = isSameGroup(stored.datesOf, group) ? stored.availableDates : null;
  // The range is wrapped as a list of one, so that the dates can use the same hook as the
  // students.
  useWholeList(group, (asked) => dispatch(AssistControlActions.assistControlDatesRequest(asked)), {
    newPage: range && [range],
    loading: stored.loadingDates,
    isServiceError: stored.isDatesServiceError,
  });
  const today = useClock(DAY_FORMAT);
  const days = range && rollCallDays(range, timeZone, today);
  const { day: chosenDay, markedDay, subjectName } = useParameters<'AC_ROLL_CALL'>() ?? {};
  // A day that was picked goes first, then the one that unsaved marks hold, then the default. With
  // a range that ended on "2025-03-07" and today "2025-03-10" the default is "2025-03-07". It
  // stays undefined until the dates are there, unless the parameters name a day.
  const day = chosenDay ?? markedDay ?? days?.defaultDay;
  const [search, setSearch] = useState<string>();
  const searchBar = useRef<SearchBarHandle>(null);
  // True while the field still holds the text that the list was asked with. Both sides fall back
  // to '', so an untouched field matches a search that was never set.
  const isSearched = () => (searchBar.current?.getText() ?? '') === (search ?? '');

  // Null without a group and undefined while the day is unknown; in both cases there is nothing to
  // ask for. The search is part of the question, so a new text asks for a new list.
  const question = group && (day ? { ...group, day, search } : undefined);
  const rollCall = { name: question ? rollCallOf(question) : '', opening: useOpening() };
  const hasUnsaved = useAppSelector(({ assistControl }) => isUnsaved(assistControl, rollCall));
  // Marks stay on their day when that is over, and a step back finds them, also when the same group has been opened anew.
  // Once they are saved the day stays as well, until a long absence: what is pressed next is for the list on show. Only the
  // range tells whether that is today, which goes on with the clock.
  useEffect(() => {
    // If marks are made on "2025-03-07" and midnight passes, `markedDay` keeps that day although
    // the default moves on. When nothing is unsaved and the day is the default again, both
    // parameters are cleared. `days` is built anew on each render, so the effect depends on
    // `!days`, which changes only when the range comes or goes.
    if (hasUnsaved) navigation.setParams({ markedDay: day });
    else if (markedDay && day === days?.defaultDay) navigation.setParams({ day: undefined, markedDay: undefined });
  }, [hasUnsaved, day, !days]);
  // Drops only the day that was picked; `markedDay` stays, so unsaved marks aren't moved to
  // another day.
  useNewDay(() => navigation.setParams({ day: undefined }));
  // Without a question it is the dates that are being waited for, so their error is shown in place
  // of the list's. The stored question is compared deeply, as this one is a new object on each
  // render.
  const { newPage: students, ...list } = useWholeList(
    question,
    (asked) => dispatch(AssistControlActions.assistControlGroupRequest(asked)),
    {
      newPage: stored.groupData?.alumnos,
      isOwn: isEqual(stored.groupQuestion, question),
      loading: stored.loadingGroup,
      isServiceError: question ? stored.isDetailServiceError : stored.isDatesServiceError,
      isRenewedAfterAbsence: true,
    },
  );
  // Compared by group alone: the name and the count stay in the header while another day or search
  // is loading.
  const groupData = isSameGroup(stored.groupQuestion, group) ? stored.groupData : null;
  // Without a connection nothing counts as loading, and the first pages would pass for the group.
  const isWhole = list.isAnswered && !list.isLoading && !stored.loadingGroup;
  // Anything but 'N' counts as closed, also missing data, so nobody can be marked before the group
  // has arrived. The notice about it waits for `isWhole` and doesn't flash up during loading.
  const isClosed = groupData?.acta_cerrada !== 'N';
  // Marks that were made before their day was withdrawn stay in sight, and can be sent: the back end tells what it does.
  const isMarked = useAppSelector(({ assistControl }) => !!marksOf(assistControl, rollCall));
  // Existing marks win over the range. Otherwise, with a range from "2025-03-10" to "2025-03-14"
  // and today "2025-03-07", today is offered as the default but "2025-03-08" isn't. If there is no
  // range, marks are taken once the dates have stopped loading.
  const takesMarks = isMarked || (days && day ? isOffered(day, days) : !stored.loadingDates);
  const isOpen = !isClosed && takesMarks;
  // Tells a search without a match from a group without students: the messages differ, and there
  // is nobody for the switch to mark.
  const hasFoundNobody = !!search && students.length === 0;

  const saving = useChange({
    success: t('assist_control_success_update'),
    requests: [{ type: AssistControlTypes.ASSIST_CONTROL_UPDATE_STUDENTS_REQUEST }],
  });
  const name = joinTexts(' - ', subjectName, groupData?.nombre_grupo, parseFullDateReducedFormat(day));
  // `isOutdated` needs a held day other than today; a day that was merely picked doesn't count.
  useUnsavedMarks({
    ...{ rollCall, name, isWhole, students, today },
    isChosen: !!chosenDay,
    isOutdated: !!markedDay && markedDay !== today,
    // Without `markedDay` the day falls back to the default, unless one was picked.
    leaveDay: () => navigation.setParams({ markedDay: undefined }),
  });

  const save = (entries: AttendanceEntry[]) => {
    if (!question) return;
    // The list failed to load although there is a connection. The save is told so, and the list is
    // asked for again only after the save has been dispatched.
    const isOutdated = isConnected && stored.isDetailServiceError;
    saving.send(AssistControlActions.assistControlUpdateStudentsRequest(entries, question, isOutdated), name);
    if (isOutdated) list.reload();
  };
  // Picking the day on show reloads its list and keeps `markedDay`; another day drops it. The
  // default is stored as undefined, not as a date, so that it goes on with the clock. A cleared
  // picker gives undefined as well and leads back to the default.
  const chooseDay = (chosen?: string) => {
    if (chosen === day) list.reload();
    navigation.setParams({
      day: chosen === days?.defaultDay ? undefined : chosen,
      markedDay: chosen === day ? markedDay : undefined,
    });
  };
  // The switch for all takes its list as everybody, so it waits for `isGroupWhole`; its key gives
  // each roll call a switch of its own. Saving waits for `isWhole`, since an entry is written for
  // each student on show and those not loaded yet would be left out.
  return (
    <PublishedList
      {...list}
      newPage={students}
      header={
        <>
          <Header title={title} />
          <AssistControlSubHeader
            group={useLastKnown(groupData)}
            icon={images.checkSquare}
            switchAll={
              list.isAnswered &&
              stored.isGroupWhole &&
              isOpen &&
              !hasFoundNobody && (
                <SwitchAll key={rollCall.name} students={students} rollCall={rollCall} isSearched={isSearched} />
              )
            }
          >
            {isWhole && isClosed && (
              <InfoBox
                title={t('assist_control_introduction_closed_minutes')}
                text={t('assist_control_description_closed_minutes')}
              />
            )}
            {isWhole && !isClosed && !takesMarks && days && <InfoBox text={t('assist_control_day_not_offered')} />}
            {day && (
              <CalendarPicker
                placeholder={t('markings_date_selector_placeholder')}
                value={day}
                startDate={days?.firstDay}
                endDate={days?.lastDay}
                onChange={(date) => chooseDay(date?.format(DAY_FORMAT))}
              />
            )}
            {group && (
              <ShadowSearchBar
                ref={searchBar}
                onEndEditing={setSearch}
                placeHolder={t('searchbar_students_placeholder')}
                style={styles.search}
              />
            )}
          </AssistControlSubHeader>
        </>
      }
      renderItem={(student) => <RollCallStudent student={student} rollCall={rollCall} isOpen={isOpen} />}
      emptyMessage={
        hasFoundNobody ? (
          <SearchErrorMessage search={search} />
        ) : (
          <ErrorMessage title={group ? t('assist_control_no_students') : undefined} />
        )
      }
      paddingBottom={dimensions.margin_xl * 2}
    >
      {isWhole && isOpen && <SaveRollCall students={students} rollCall={rollCall} save={save} />}
      {saving.isRunning && <Loading />}
    </PublishedList>
  );
}

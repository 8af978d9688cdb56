/*
 * Lists an employee's requests, narrowed by collective, type and two dates. `useAbsenceType`
 * supplies the first two and `range` the dates; with `changeCount` they form the question for
 * `usePagedRequest`, which is given the action to dispatch and the `filteredData` in which the
 * answer arrives. Until collective and type are settled there is no question. The paging result
 * goes both to the list and to the button for a new request.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { now } from '../../../core/clock';
import { DAY_FORMAT, type Dayjs } from '../../../core/dayjs';
import { t } from '../../../core/i18n/Translator';
import { useAppDispatch, useSlice } from '../../../core/store/hooks';
import type { Theme } from '../../../core/theme/Theme';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useStyles } from '../../../core/theme/useStyles';
import { TagGroup } from '../../../ui/chips/TagGroup';
import { CalendarPicker } from '../../../ui/fields/CalendarPicker';
import { FullScreenTextSelector } from '../../../ui/fields/FullScreenTextSelector';
import { ErrorMessage } from '../../../ui/messages/ErrorMessage';
import { PublishedList } from '../../shared/lists/PublishedList';
import { usePagedRequest } from '../../shared/lists/usePagedRequest';
import { ServiceHeader } from '../../shared/menuEntry';
import type { RequestFilters } from '../AbsencesPermissionsApi';
import AbsencesPermissionsActions from '../absencesPermissionsSlice';
import { AddRequestButton } from '../components/AddRequestButton';
import { PermissionRequestCard } from '../components/PermissionRequestCard';
import { useAbsenceType } from '../useAbsenceType';

/** Leave for which there is no number of days when its type tells whether it counts working days. */
const WITHOUT_DURATION = 'PER_DIAN';

const getStyles = ({ dimensions }: Theme) =>
  StyleSheet.create({
    filters: { marginHorizontal: dimensions.margin_m, marginVertical: dimensions.margin_s, gap: dimensions.margin_s },
    dates: { flexDirection: 'row', gap: dimensions.margin_s },
    date: { flex: 1 },
  });

/** What an employee has asked for: those of one collective and type, since this year began until other days are chosen. */
export function AbsencesPermissionsFilterScreen() {
  const dispatch = useAppDispatch();
  const { dimensions } = useTheme().theme;
  const styles = useStyles(getStyles);
  const { filteredData, changeCount } = useSlice('absencesPermissions', 'filteredData', 'changeCount');
  // No starting choice is passed, unlike on the form for a new request, as this screen keeps no
  // draft.
  const { collective, type, isChosen, collectiveTags, typeSelector, ...leave } = useAbsenceType();

  /** What the fields show; an empty one leaves its end open. */
  const [range, setRange] = useState<Pick<RequestFilters, 'startDate' | 'endDate'>>(() => ({
    startDate: `${now().year()}-01-01`,
  }));
  const { startDate, endDate } = range;
  // Builds what the two date fields have in common; `end` names the part of `range` that a field
  // reads and writes.
  const picker = (end: keyof typeof range) => ({
    value: range[end],
    // A cleared field hands over null, which the optional chaining turns into undefined. The
    // spread keeps the other end as it was.
    onChange: (date: Dayjs | null) => setRange({ ...range, [end]: date?.format(DAY_FORMAT) }),
    showCancelButton: true,
    // The whole year has no room beside the button that clears the field.
    dateTextFormat: 'DD/MM/YY',
    style: styles.date,
  });

  // Without a type the list shows them all.
  const isReady = isChosen || (!!collective && leave.message === 'failed');
  // If the types failed to load but a collective is known, the question is still asked, with
  // `absenceType` undefined. `changeCount` just makes the question differ after a change and is
  // taken out again before the dispatch.
  const question = isReady
    ? { collective, absenceType: type?.id_ausencia, startDate, endDate, changeCount }
    : undefined;
  // Null and undefined are kept apart: null is passed when `useAbsenceType` reports "empty",
  // undefined while nothing can be asked yet. Without a question the list's own error flag is
  // replaced, so a failure left in the store by an earlier list doesn't show, while a failure to
  // load the types does.
  const pages = usePagedRequest(
    leave.message === 'empty' ? null : question,
    ({ changeCount: _changeCount, ...filters }, page) =>
      dispatch(AbsencesPermissionsActions.absencesPermissionsFilteredDataRequest(filters, page)),
    { ...filteredData, isServiceError: question ? filteredData.isServiceError : leave.message === 'failed' },
  );
  // A card leaves out the days if two things hold: the chosen type has `dias_habiles` set and the
  // request bears the code above. With no type chosen, the same request is titled with its
  // duration. The padding below keeps the last card clear of the floating button.
  return (
    <PublishedList
      {...pages}
      header={
        <>
          <ServiceHeader />
          {!!collective && (
            <View style={styles.filters}>
              <TagGroup {...collectiveTags} />
              <View style={styles.dates}>
                <CalendarPicker {...picker('startDate')} placeholder={t('from_date')} endDate={endDate} />
                <CalendarPicker {...picker('endDate')} placeholder={t('to_date')} startDate={startDate} />
              </View>
              <FullScreenTextSelector key={collective} {...typeSelector} />
            </View>
          )}
        </>
      }
      renderItem={(request) => (
        <PermissionRequestCard
          data={request}
          isWithoutDuration={!!type?.dias_habiles && request.id_ausencia === WITHOUT_DURATION}
        />
      )}
      emptyMessage={<ErrorMessage />}
      paddingBottom={dimensions.size_80}
    >
      <AddRequestButton {...pages} />
    </PublishedList>
  );
}

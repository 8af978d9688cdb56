/*
 * Shows one type of leave for one collective: the figures by year as the head, and beneath them
 * the requests, loaded page by page. The head is drawn from the route's parameters and so needs no
 * request of its own. The list goes through the store, in the same `filteredData` that the filter
 * screen reads.
 */
import { StyleSheet, View } from 'react-native';
import { useAppDispatch, useSlice } from '../../../core/store/hooks';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { useParameters } from '../../../ui/hooks/useParameters';
import { ErrorMessage } from '../../../ui/messages/ErrorMessage';
import { PublishedList } from '../../shared/lists/PublishedList';
import { usePagedRequest } from '../../shared/lists/usePagedRequest';
import { ServiceHeader } from '../../shared/menuEntry';
import AbsencesPermissionsActions from '../absencesPermissionsSlice';
import { AbsencesPermissionsPeriods } from '../components/AbsencesPermissionsPeriods';
import { CollectiveName } from '../components/CollectiveName';
import { PermissionRequestCard } from '../components/PermissionRequestCard';

const getStyles = ({ dimensions }: Theme) => StyleSheet.create({ head: { margin: dimensions.margin_m } });

/** A type of leave: what is left of it, and what was asked for since the earliest year that is shown. */
export function AbsencesPermissionsDetailScreen() {
  const dispatch = useAppDispatch();
  const styles = useStyles(getStyles);
  const { collective, absenceId, absenceName } = useParameters<'ABSENCES_DTL'>();
  const { filteredData, changeCount } = useSlice('absencesPermissions', 'filteredData', 'changeCount');
  const exercises = collective.ejercicios ?? [];
  // The earliest year, or undefined if there is none. `Number(ejercicio) || []` gives an empty
  // list for null, 0 or text that is no number, and `flatMap` drops it. From "2025" and "2024"
  // comes 2024, so the list begins at 2024-01-01.
  const [year] = exercises.flatMap(({ ejercicio }) => Number(ejercicio) || []).sort((one, other) => one - other);
  // `changeCount` is part of the question so that a new count makes it a different one although
  // the filters are the same. It is taken out before the dispatch, as it is no filter.
  const pages = usePagedRequest(
    {
      collective: String(collective.codigo_colectivo ?? ''),
      absenceType: absenceId,
      // Leave of a year may be taken in the next one.
      startDate: year ? `${year}-01-01` : undefined,
      changeCount,
    },
    ({ changeCount: _changeCount, ...filters }, page) =>
      dispatch(AbsencesPermissionsActions.absencesPermissionsFilteredDataRequest(filters, page)),
    filteredData,
  );
  // Here a request counts as having no duration when `duracion` is null or undefined; a zero or an
  // empty text still gets the title with days.
  return (
    <PublishedList
      {...pages}
      header={
        <>
          <ServiceHeader />
          <View style={styles.head}>
            <CollectiveName name={collective.codigo_colectivo} />
            <AbsencesPermissionsPeriods data={exercises} absenceName={absenceName} darkSeparator />
          </View>
        </>
      }
      renderItem={(request) => (
        <PermissionRequestCard data={request} isWithoutDuration={(request.duracion ?? null) === null} />
      )}
      emptyMessage={<ErrorMessage />}
    />
  );
}

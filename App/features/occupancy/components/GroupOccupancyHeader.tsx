/*
 * Draws the header with the period tags, the search field and the way to the filters. The period
 * and the filters live in the groupOccupancy slice, while the search comes from the caller and is
 * spread into the header. Picking a period dispatches it to the slice, from where it returns as
 * the active tag.
 */
import { useNavigation } from '@react-navigation/native';
import { t } from '../../../core/i18n/Translator';
import { ScreenCodes } from '../../../core/screenCodes';
import { useAppDispatch, useSlice } from '../../../core/store/hooks';
import { FullHeader } from '../../../ui/headers/FullHeader';
import { useMenuEntry } from '../../shared/menuEntry';
import GroupOccupancyActions from '../groupOccupancySlice';
import type { useSubjectSearch } from '../useSubjectSearch';

/** The head of the summary and of the list, which share the period, the search and the filters. */
export function GroupOccupancyHeader({ search }: { search: ReturnType<typeof useSubjectSearch> }) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const webview = useMenuEntry();
  const { groupOccupancyPeriods, groupOccupancyActivePeriod, filters } = useSlice(
    'groupOccupancy',
    'groupOccupancyPeriods',
    'groupOccupancyActivePeriod',
    'filters',
  );
  // Without periods, neither the tags nor the search field appear.
  const hasPeriods = !!groupOccupancyPeriods?.length;
  return (
    <FullHeader
      headerTitle={webview?.title ?? undefined}
      headerScreenId={webview?.id === undefined ? undefined : String(webview.id)}
      showTags={hasPeriods}
      tags={groupOccupancyPeriods}
      activeTags={groupOccupancyActivePeriod === null ? [] : [groupOccupancyActivePeriod]}
      onPressTag={([period]) => period && dispatch(GroupOccupancyActions.setGroupOccupancyActivePeriod(period))}
      tagsAllowMultipleSelection={false}
      tagsAllowDeselectAll={false}
      showSearchBar={hasPeriods}
      {...search.field}
      placeHolder={t('searchbar_subjects_placeholder')}
      advancedSearch
      onPressAdvancedSearch={() => {
        // Has to run before the navigation, so that the typed text is dealt with before the
        // filters open.
        search.keepTyped();
        navigation.navigate(ScreenCodes.academic.groupOccupancy.filters, { webview });
      }}
      showFiltersIndicator={!!filters}
      testID="groupOccupancyHeader"
    />
  );
}

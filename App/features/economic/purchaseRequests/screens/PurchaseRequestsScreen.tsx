/*
 * Lists the purchase requests page by page, with search and filters, and opens the detail of the
 * one pressed. FilteredList does the paging and asking; this screen supplies the slice's fields,
 * the actions to dispatch and the card to draw. The menu entry is passed on to the detail, which
 * takes its title from it.
 */
import { useNavigation } from '@react-navigation/native';
import { t } from '../../../../core/i18n/Translator';
import { ScreenCodes } from '../../../../core/screenCodes';
import { useSlice } from '../../../../core/store/hooks';
import { FilteredList } from '../../../shared/lists/FilteredList';
import { FILTERED_FIELDS } from '../../../shared/lists/filteredState';
import { useMenuEntry } from '../../../shared/menuEntry';
import { PurchaseRequestsCard } from '../components/PurchaseRequestsCard';
import PurchaseRequestsActions from '../purchaseRequestsSlice';

const { detail, filters } = ScreenCodes.economic.purchaseRequests;

/** What a member of staff has asked the university to buy. */
export function PurchaseRequestsScreen() {
  const navigation = useNavigation();
  const webview = useMenuEntry();
  // The items are taken out under their own name and handed over as newPage, the name FilteredList
  // expects; the remaining fields pass through unchanged.
  const { purchaseRequests, ...list } = useSlice('purchaseRequests', 'purchaseRequests', ...FILTERED_FIELDS);
  return (
    <FilteredList
      list={{ ...list, newPage: purchaseRequests }}
      request={PurchaseRequestsActions.purchaseRequestsRequest}
      setSearch={PurchaseRequestsActions.setPurchaseRequestsSearch}
      resetFilters={PurchaseRequestsActions.resetFilters}
      filterScreen={filters}
      searchPlaceholder={t('purchase_requests_search_placeholder')}
      emptyTitle={t('purchase_requests_empty')}
      renderItem={(data) => {
        // A request without an id can't be fetched as a detail, so its card gets no press handler.
        const { id_solicitud: id } = data;
        return (
          <PurchaseRequestsCard
            data={data}
            onPress={id ? () => navigation.navigate(detail, { id, webview }) : undefined}
          />
        );
      }}
    />
  );
}

/*
 * Lists the job offers, opens one on a press and asks for one straight from its card. RequestsList
 * drives the loading, searching and filtering with the actions it is given, while the state comes
 * from the jobOffers slice. The detail screen gets the whole offer and the menu entry as route
 * parameters.
 */
import { useNavigation } from '@react-navigation/native';
import { t } from '../../../core/i18n/Translator';
import { ScreenCodes } from '../../../core/screenCodes';
import { useSlice } from '../../../core/store/hooks';
import { useMenuEntry } from '../../shared/menuEntry';
import { RequestsList } from '../../shared/requests/RequestsList';
import { REQUESTS_FIELDS } from '../../shared/requests/requestsState';
import { JobOffersCard } from '../components/JobOffersCard';
import JobOffersActions from '../jobOffersSlice';
import { useSubscription } from '../useSubscription';

const { detail, filters } = ScreenCodes.academic.jobOffers;

/** The jobs and internships that a student or graduate can ask for. */
export function JobOffersScreen() {
  const navigation = useNavigation();
  const webview = useMenuEntry();
  // `offers` is set apart because RequestsList takes the new rows as `newPage`; the other fields
  // pass through unchanged.
  const { offers, ...list } = useSlice('jobOffers', 'offers', ...REQUESTS_FIELDS);
  // One flag serves the whole list: while an offer is being asked for, each card waits, not just
  // the pressed one.
  const { subscribe, isRunning } = useSubscription();
  return (
    <RequestsList
      list={{ ...list, newPage: offers }}
      request={JobOffersActions.jobOffersDataRequest}
      setSearch={JobOffersActions.setJobOffersSearch}
      resetFilters={JobOffersActions.resetFilters}
      filterScreen={filters}
      searchPlaceholder={t('filter_screen_search_placeholder')}
      emptyTitle={t('job_offers_empty')}
      isBusy={isRunning}
      renderItem={(offer) => (
        <JobOffersCard
          data={offer}
          onPress={() => navigation.navigate(detail, { offer, webview })}
          onPressRequest={() => subscribe(offer)}
          isWaiting={isRunning}
        />
      )}
    />
  );
}

import { useNavigation } from '@react-navigation/native';
import { ScreenCodes } from '../../../../../core/screenCodes';
import { useAppDispatch } from '../../../../../core/store/hooks';
import { useParameters } from '../../../../../ui/hooks/useParameters';
import type { CommissionLocality } from '../../ServiceCommissionsApi';
import ServiceCommissionsActions from '../../serviceCommissionsSlice';
import { LocationSearch } from '../components/LocationSearch';
import { LocationTyped } from '../components/LocationTyped';

/** The place within a country, which the form finds in the store when one has stepped back to it. */
export function ServiceCommissionsLocationsScreen() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { data, showSearchBar, navigationData, webview } = useParameters<'COMMISSIONS_LOCATIONS'>();
  const choose = (locality: CommissionLocality) => {
    const location = { ...locality, ...data };
    dispatch(ServiceCommissionsActions.setServiceCommissionsLocation({ location, navigationData }));
    // Nothing lies behind this screen where another trip was begun since.
    if (navigation.getState()?.history?.length !== 1) navigation.goBack();
    else navigation.navigate(ScreenCodes.economic.serviceCommisions.main, { webview });
  };
  return showSearchBar ? <LocationSearch onChoose={choose} /> : <LocationTyped onChoose={choose} />;
}

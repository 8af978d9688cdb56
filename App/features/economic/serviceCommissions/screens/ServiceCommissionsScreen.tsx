/*
 * Lists the trips and leads on to one trip's detail, to the filters and to the editor for a new
 * trip. FilteredList gets the stored page together with the filters and search that narrow it, and
 * the action creators to ask, search and reset with.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { useIsConnected } from '../../../../core/config/useIsConnected';
import { t } from '../../../../core/i18n/Translator';
import { ScreenCodes } from '../../../../core/screenCodes';
import { useSlice } from '../../../../core/store/hooks';
import type { Theme } from '../../../../core/theme/Theme';
import { useTheme } from '../../../../core/theme/ThemeProvider';
import { useStyles } from '../../../../core/theme/useStyles';
import { FullButton } from '../../../../ui/buttons/FullButton';
import { FilteredList } from '../../../shared/lists/FilteredList';
import { useMenuEntry } from '../../../shared/menuEntry';
import { ServiceCommissionsCard } from '../components/ServiceCommissionsCard';
import ServiceCommissionsActions from '../serviceCommissionsSlice';
import { useDocumentUpload } from '../useDocumentUpload';

/**
 * In this module `detail` and `filters` are codes of screens, not parts of the state.
 */
const { detail, editTravel, filters } = ScreenCodes.economic.serviceCommisions;

const getStyles = ({ dimensions }: Theme) => StyleSheet.create({ add: { margin: dimensions.margin_m } });

/** The official trips of a member of staff. */
export function ServiceCommissionsScreen() {
  const navigation = useNavigation();
  const { dimensions } = useTheme().theme;
  const styles = useStyles(getStyles);
  const webview = useMenuEntry();
  const isConnected = useIsConnected();
  // `narrowing` keeps the filters and the search, which are merged with the list below.
  // changeCount is passed as the list's question, and its value differs once a trip has been
  // added, edited or deleted.
  const { commissions, changeCount, ...narrowing } = useSlice(
    'serviceCommissions',
    'commissions',
    'changeCount',
    'filters',
    'search',
  );
  // One upload serves all the cards: the trip's id is given only when the sheet is opened, and
  // while an upload runs every card is told so.
  const upload = useDocumentUpload();
  // A new trip can be started only with a connection, while the cards open without one too. A trip
  // that has no id is opened with an empty text.
  return (
    <FilteredList
      list={{ ...commissions, ...narrowing }}
      question={{ changeCount }}
      request={ServiceCommissionsActions.serviceCommissionsRequest}
      setSearch={ServiceCommissionsActions.setServiceCommissionsSearch}
      resetFilters={ServiceCommissionsActions.resetFilters}
      filterScreen={filters}
      searchPlaceholder={t('filter_screen_search_placeholder')}
      emptyTitle={t('service_commissions_empty')}
      isBusy={upload.isRunning}
      paddingBottom={dimensions.size_80}
      renderItem={(commission) => (
        <ServiceCommissionsCard
          data={commission}
          onPress={() => navigation.navigate(detail, { id: commission.id_comision ?? '', webview })}
          openModalUpload={() => upload.openModalUpload(commission.id_comision)}
          isUploading={upload.isRunning}
        />
      )}
    >
      {isConnected && (
        <FullButton
          floatingBottom
          title={t('service_commissions_add_commission')}
          onPress={() => navigation.navigate(editTravel, { webview })}
          style={styles.add}
        />
      )}
      {upload.sheet}
    </FilteredList>
  );
}

/*
 * Requests one place by its entity and nid and draws it from the map's detail field, but only
 * while that field holds this very place. The request's outcome comes back through the store, not
 * through a return value, and loading, errors and connection state are passed to the surrounding
 * detail screen. Places linked from the content navigate to the same route with parameters of
 * their own.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { sameValue } from '../../../core/sameValue';
import { useAppDispatch, useSlice } from '../../../core/store/hooks';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { useParameters } from '../../../ui/hooks/useParameters';
import { DetailScreen } from '../../shared/details/DetailScreen';
import { useDetailRequest } from '../../shared/details/useDetailRequest';
import { DefaultModal } from '../components/DefaultModal';
import { getCmsEntityTitlesMapping } from '../mapModalMappings';
import MapActions from '../mapSlice';
import { useCompletePlace } from '../placeAdditions';

const getStyles = ({ dimensions }: Theme) =>
  StyleSheet.create({
    place: { margin: dimensions.margin_m, marginBottom: dimensions.margin_xxl },
  });

/** One published place on a screen of its own. */
export function ServicesCmsDetailScreen() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const styles = useStyles(getStyles);
  const { entity, nid, title, webview } = useParameters<'CMS_DTL'>();
  const { markerDetail, loadingDetail, isDetailServiceError } = useSlice(
    'map',
    'markerDetail',
    'loadingDetail',
    'isDetailServiceError',
  );
  // The map and other openings of this screen fill the same field.
  const isOwn = markerDetail?.entity === entity && (!nid || sameValue(markerDetail.nid, nid));
  // A foreign place becomes null, which both hides the content and makes isHere false below. For
  // entity "library" and nid 7, a stored sportsfacility 7 gives null. Without a nid, a place of
  // the right entity is enough.
  const place = useCompletePlace(isOwn ? markerDetail : null);
  const connection = useDetailRequest(`${entity} ${nid}`, {
    isHere: !!place,
    isRenewed: true,
    request: () => dispatch(MapActions.markerDetailRequest(entity, nid)),
  });
  // A title of its own wins over that of the menu entry; with neither, the title is undefined.
  return (
    <DetailScreen
      {...connection}
      title={title ?? webview?.title}
      isLoading={loadingDetail}
      isServiceError={isDetailServiceError}
    >
      {place && (
        <View style={styles.place}>
          <DefaultModal
            data={place}
            navigateToScreen={(...screen) => navigation.navigate(...screen)}
            navigateToMarker={(other, id) =>
              navigation.navigate('CMS_DTL', {
                entity: other,
                nid: id,
                title: getCmsEntityTitlesMapping().find((row) => row.entity === other)?.title,
                webview,
              })
            }
          />
        </View>
      )}
    </DetailScreen>
  );
}

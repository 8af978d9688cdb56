import { useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { sameValue } from '../../../core/menu/sameValue';
import { useAppDispatch, useSlice } from '../../../core/store/hooks';
import type { Theme } from '../../../core/theme/Theme';
import { useStyles } from '../../../core/theme/useStyles';
import { Header } from '../../../ui/headers/Header';
import { useParameters } from '../../../ui/hooks/useParameters';
import { BouncesView } from '../../../ui/lists/BouncesView';
import { Loading } from '../../../ui/messages/Loading';
import { ScreenView } from '../../../ui/screens/ScreenView';
import { ContentOrMessage } from '../../shared/details/ContentOrMessage';
import { useDetailRequest } from '../../shared/details/useDetailRequest';
import { DefaultModal } from '../components/DefaultModal';
import { getCmsEntityTitlesMapping } from '../mapModalMappings';
import MapActions from '../mapSlice';

const getStyles = ({ dimensions }: Theme) =>
  StyleSheet.create({
    scroll: { flexGrow: 1 },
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
  const place = isOwn ? markerDetail : null;
  const connection = useDetailRequest(`${entity} ${nid}`, {
    isHere: !!place,
    isRenewed: true,
    request: () => dispatch(MapActions.markerDetailRequest(entity, nid)),
  });
  const isLoading = loadingDetail || connection.isWaiting;
  return (
    <ScreenView>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.scroll}>
        <BouncesView />
        <Header title={title ?? webview?.title ?? undefined} />
        <ContentOrMessage {...connection} isLoading={isLoading} isServiceError={isDetailServiceError}>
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
        </ContentOrMessage>
      </ScrollView>
      {isLoading && <Loading />}
    </ScreenView>
  );
}

/*
 * Shows the campus map with its header, footer and the sheet of one place, and joins them to the
 * store. Choices in the header go out as actions and come back as `markers` and `layerMarkers`; a
 * press on a marker asks the sheet for that place. The height the sheet covers decides what the
 * camera aims at and whether header and footer take room. A failure fills the screen only if there
 * is nothing to show, and is a toast otherwise.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIsConnected } from '../../../core/config/useIsConnected';
import { t } from '../../../core/i18n/Translator';
import { useAppDispatch, useAppSelector, useSlice } from '../../../core/store/hooks';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useOnChange } from '../../../ui/hooks/useOnChange';
import { useOnError } from '../../../ui/hooks/useOnError';
import { useParameters } from '../../../ui/hooks/useParameters';
import { ConnectionErrorMessage } from '../../../ui/messages/ConnectionErrorMessage';
import { Loading } from '../../../ui/messages/Loading';
import { ServiceErrorMessage } from '../../../ui/messages/ServiceErrorMessage';
import { showToast } from '../../../ui/messages/showToast';
import { ScreenView } from '../../../ui/screens/ScreenView';
import { useAddition } from '../../shared/additions/useAddition';
import type { NavigateToScreen } from '../components/DefaultModal';
import { MapFooter } from '../components/MapFooter';
import { MapHeader } from '../components/MapHeader';
import { MapModal } from '../components/MapModal';
import type { NavigateToMarker } from '../components/MapModalNotices';
import { SmartMap, type SmartMapHandle } from '../components/SmartMap';
import type { MarkerDetail } from '../MapApi';
import MapActions from '../mapSlice';
import { campusKey, useCompletePlace } from '../placeAdditions';
import { useMapOpenings } from '../useMapOpenings';
import { usePlaceSheet } from '../usePlaceSheet';

/** Rendered over the map, but met before its many places by whoever goes on with the keyboard or a screen reader. */
const styles = StyleSheet.create({
  over: { ...StyleSheet.absoluteFill, zIndex: 1, justifyContent: 'space-between' },
  failure: { ...StyleSheet.absoluteFill, justifyContent: 'center' },
});

/** The place of the sheet about the Wi-Fi, whose text the store holds. */
const WIFI: MarkerDetail = { entity: 'wifi' };

/** The camera shows the place in the open sheet, and else all places. */
export function MapScreen() {
  const dispatch = useAppDispatch();
  const { theme } = useTheme();
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const isConnected = useIsConnected();
  const parameters = useParameters<'MAP'>();
  const campus = useAppSelector((state) => state.config.campusPreference);
  // The fallback stands outside the selector, because a new array made inside it would look like a
  // change each time.
  const availableTags = useAppSelector((state) => state.config.mapData?.tags) ?? [];
  const availableScreens = useAppSelector((state) => state.user.availableScreens);
  // `loading` gathers what isn't named here, the three loading flags. The end of the screen shows
  // Loading if one of its values is true, so another boolean read from the slice must be named, or
  // it would count as loading.
  const { markers, layerMarkers, activeTags, activeLayerTags, wifiInfo, isWifiServiceError, failure, ...loading } =
    useSlice(
      'map',
      'markers',
      'layerMarkers',
      'activeTags',
      'activeLayerTags',
      'wifiInfo',
      'isWifiServiceError',
      'failure',
      'loadingMarkers',
      'loadingLayerMarkers',
      'loadingDetail',
    );

  const map = useRef<SmartMapHandle>(null);
  // Reported by the sheet through `onCover`; above 0 the sheet lies over the map.
  const [coveredHeight, setCoveredHeight] = useState(0);
  const [headerHeight, setHeaderHeight] = useState<number>();
  const [footerHeight, setFooterHeight] = useState<number>();
  const sheet = usePlaceSheet();
  const { place, isAtPlace } = sheet;
  // `openings` is the key of the header, so a new value mounts it afresh, starting from the text
  // in `search.current`. That text is a ref, and changing it renders nothing by itself.
  const { openings, search, requestMarkers, reload } = useMapOpenings(sheet);
  const navigateToMarker: NavigateToMarker = (...request) => sheet.request(request);

  // A request keeps the places already known, so a failure often leaves some on the map; then the
  // toast is enough.
  const isFailed = sheet.isMissing || (!!failure && !markers.length && !layerMarkers.length);
  useOnError(failure, () => {
    // The message over the map already tells of the failure, and a screen out of sight stays
    // silent.
    if (!isFocused || isFailed) return;
    showToast({ type: 'error', text2: t(isConnected ? 'service_error_description' : 'no_internet') });
  });
  useOnChange(isConnected, () => {
    // Coming back online repeats the requests only if something had failed.
    if (isConnected && failure && isFocused) reload();
  });

  const navigateToScreen: NavigateToScreen = (...screen) => {
    // While the list of screens isn't known, the press does nothing.
    if (availableScreens?.includes(screen[0])) navigation.navigate(...screen);
  };

  // undefined stands for icons not found so far. With public services among the markers, Loading
  // stays until the icons are here.
  const publicServices = useAddition('publicServices', campusKey(campus));
  const lacksIcons = publicServices === undefined && markers.some(({ entity }) => entity === 'publicservice');

  const isCovered = coveredHeight > 0;
  // Compared by identity: the sheet has to be given WIFI itself, as a copy would pass for an
  // ordinary place.
  const isAboutWifi = place === WIFI;
  // Memoized because `[place]` and the filtered list would otherwise be new arrays at each render,
  // and so a new target for the map.
  const target = useMemo(() => {
    // A chosen place isn't aimed at until the sheet covers part of the map or the map is at the
    // place. With `coveredHeight` 0 and `isAtPlace` false the target is still all markers; at 300
    // it is `[place]`.
    if (!place || !(isCovered || isAtPlace)) return markers;
    // WIFI has no coordinates, so the camera takes the Wi-Fi points of the layer instead.
    return isAboutWifi ? layerMarkers.filter(({ entity }) => entity === 'wifi') : [place];
  }, [isCovered, isAtPlace, place, markers, layerMarkers]);
  // A text already held wins over a later error; undefined means that neither has come.
  const wifiText = wifiInfo ?? (isWifiServiceError ? t('service_error_description') : undefined);
  // Called for the Wi-Fi too, since hooks must run in the same order at each render.
  const complete = useCompletePlace(place);
  const shownPlace = isAboutWifi ? { ...WIFI, title: t('wifi_tag'), description: wifiText } : complete;

  return (
    <ScreenView fullScreen>
      <View style={styles.over} pointerEvents="box-none">
        <MapHeader
          key={openings}
          isVisible={!isCovered}
          availableTags={availableTags}
          activeTags={activeTags}
          onPressTag={(tags) => {
            sheet.leavePlace();
            dispatch(MapActions.setActiveTags(tags));
            // The new tags are passed on directly, as `activeTags` still holds the old ones until
            // the next render.
            requestMarkers(tags);
          }}
          activeLayers={activeLayerTags}
          onPressLayer={(layers) => {
            sheet.leavePlace();
            dispatch(MapActions.setActiveLayerTags(layers));
            dispatch(MapActions.layerMarkersRequest(layers));
          }}
          search={search.current}
          onSearch={(text) => {
            sheet.leavePlace();
            // Stored before the request, because requestMarkers is handed only the tags.
            search.current = text;
            requestMarkers(activeTags);
          }}
          onHeaderReady={(height) => {
            // Heights reported while the sheet covers the map are ignored, so the last one
            // measured in full view is there when it closes.
            if (!isCovered) setHeaderHeight(height);
          }}
          screenId={parameters?.webview?.id === undefined ? undefined : String(parameters.webview.id)}
        />
        {!isCovered && (
          <MapFooter
            onFooterReady={setFooterHeight}
            onLocationPress={() => map.current?.centerMapInCurrentLocation()}
            openWifiModal={() => {
              // Asked for only while no text is held, so after a failure the next press tries
              // again. The sheet opens without waiting for the answer.
              if (!wifiInfo) dispatch(MapActions.wifiRequest());
              sheet.show(WIFI);
            }}
          />
        )}
      </View>
      <SmartMap
        ref={map}
        target={target}
        coveredHeight={coveredHeight}
        topInset={isCovered ? 0 : headerHeight}
        bottomInset={isCovered ? 0 : footerHeight}
        onMarkerPress={({ entity, nid, longitude, latitude, start_date }) =>
          navigateToMarker(entity ?? '', nid, longitude, latitude, start_date)
        }
        onPress={sheet.close}
      />
      {isFailed && (
        <View style={[styles.failure, { backgroundColor: theme.colors.general_background }]}>
          {isConnected ? <ServiceErrorMessage /> : <ConnectionErrorMessage onConnectionCheck={reload} />}
        </View>
      )}
      <MapModal
        isModalOpen={sheet.isOpen && isFocused}
        data={shownPlace}
        showOnMap={sheet.showOnMap}
        onCover={setCoveredHeight}
        onRequestClose={sheet.close}
        navigateToMarker={navigateToMarker}
        navigateToScreen={navigateToScreen}
      />
      {(Object.values(loading).includes(true) || lacksIcons) && <Loading />}
    </ScreenView>
  );
}

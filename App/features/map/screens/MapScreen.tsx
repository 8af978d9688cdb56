import { useFocusEffect, useIsFocused, useNavigation } from '@react-navigation/native';
import { useCallback, useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIsConnected } from '../../../core/config/useIsConnected';
import { t } from '../../../core/i18n/Translator';
import { useAppDispatch, useAppSelector, useSlice } from '../../../core/store/hooks';
import { useTheme } from '../../../core/theme/ThemeProvider';
import { useLatest } from '../../../ui/hooks/useLatest';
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
import { isSamePlace } from '../drawMarkers';
import type { MapMarker, MarkerDetail } from '../MapApi';
import MapActions from '../mapSlice';
import { campusKey, useCompletePlace } from '../placeAdditions';

/** Drawn over the map, but met before its many places by whoever goes on with the keyboard or a screen reader. */
const styles = StyleSheet.create({
  over: { ...StyleSheet.absoluteFill, zIndex: 1, justifyContent: 'space-between' },
  failure: { ...StyleSheet.absoluteFill, justifyContent: 'center' },
});

interface AwaitedPlace {
  request: Parameters<NavigateToMarker>;
  /** The map was opened for it. */
  isOpening: boolean;
}

/** What the map showed when another opening took its place. */
interface Left {
  tags: string[];
  layers: string[];
  search?: string;
  markers: MapMarker[];
  place?: MarkerDetail;
}

/** The place of the sheet about the Wi-Fi, whose text the store holds. */
const WIFI: MarkerDetail = { entity: 'wifi' };

/**
 * One map for all openings: each changes what it shows, and a step back finds it as it was left. The camera shows the
 * place in the open sheet, and else all places.
 */
export function MapScreen() {
  const dispatch = useAppDispatch();
  const { theme } = useTheme();
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const isConnected = useIsConnected();
  const parameters = useParameters<'MAP'>();
  const campus = useAppSelector((state) => state.config.campusPreference);
  const availableTags = useAppSelector((state) => state.config.mapData?.tags) ?? [];
  const availableScreens = useAppSelector((state) => state.user.availableScreens);
  const {
    markers,
    campus: shownCampus,
    layerMarkers,
    markerDetail,
    isDetailServiceError,
    activeTags,
    activeLayerTags,
    wifiInfo,
    isWifiServiceError,
    failure,
    ...loading
  } = useSlice(
    'map',
    'markers',
    'campus',
    'layerMarkers',
    'markerDetail',
    'isDetailServiceError',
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
  const [place, setPlace] = useState<MarkerDetail>();
  const [isModalOpen, setIsModalOpen] = useState(false);
  const [coveredHeight, setCoveredHeight] = useState(0);
  const [headerHeight, setHeaderHeight] = useState<number>();
  const [footerHeight, setFooterHeight] = useState<number>();
  const [openings, setOpenings] = useState(0);
  /** Without its sheet the camera stays at the place as well. */
  const [isAtPlace, setIsAtPlace] = useState(false);
  const [awaited, setAwaited] = useState<AwaitedPlace>();
  const activeSearch = useRef<string>(undefined);

  const isEmpty = !markers.length && !layerMarkers.length;
  /** Others would pass for the place that the map was opened for. */
  const isPlaceMissing = !!awaited?.isOpening && isDetailServiceError;
  const isFailed = isPlaceMissing || (!!failure && isEmpty);

  const show = (shown: MarkerDetail) => {
    setAwaited(undefined);
    setIsAtPlace(false);
    setPlace(shown);
    setIsModalOpen(true);
  };
  const requestPlace = (request: AwaitedPlace['request'], isOpening = false) => {
    setAwaited({ request, isOpening });
    dispatch(MapActions.markerDetailRequest(...request));
  };
  const navigateToMarker: NavigateToMarker = (...request) => requestPlace(request);
  const requestMarkers = (tags: readonly string[]) => dispatch(MapActions.markersRequest(tags, activeSearch.current));
  /** The person goes on with all places. */
  const leavePlace = () => {
    setIsAtPlace(false);
    if (isPlaceMissing) setAwaited(undefined);
  };
  const reload = () => {
    if (awaited) {
      requestPlace(awaited.request, awaited.isOpening);
      return;
    }
    requestMarkers(activeTags);
    dispatch(MapActions.layerMarkersRequest(activeLayerTags));
  };

  const open = ({ entity, id, data }: NonNullable<typeof parameters>, left?: Left) => {
    setIsModalOpen(false);
    if (entity && id && !left) {
      requestPlace([entity, id], true);
      return;
    }
    setAwaited(undefined);
    setIsAtPlace(false);
    activeSearch.current = left?.search;
    setOpenings((count) => count + 1);
    dispatch(MapActions.clearTags());
    if (left) {
      dispatch(MapActions.setActiveTags(left.tags));
      dispatch(MapActions.setActiveLayerTags(left.layers));
    }
    dispatch(MapActions.layerMarkersRequest(left?.layers ?? []));
    dispatch(MapActions.markersRequest(left?.tags ?? [], left?.search, left?.markers ?? (data && [data])));
    const shown = left ? left.place : data;
    if (shown) show(shown);
  };
  // Each opening brings parameters of its own, and a step back the former ones.
  const opened = useRef<typeof parameters>(undefined);
  const leftOpenings = useRef(new WeakMap<object, Left>());
  const arrive = useLatest(() => {
    const isElsewhere = campus !== shownCampus;
    if (isElsewhere) {
      dispatch(MapActions.changeMapCampus(campus));
      leftOpenings.current = new WeakMap();
    } else if (opened.current && opened.current !== parameters && !awaited && !isEmpty && !loading.loadingMarkers) {
      leftOpenings.current.set(opened.current, {
        ...{ tags: activeTags, layers: activeLayerTags, search: activeSearch.current, markers },
        place: isModalOpen ? place : undefined,
      });
    }
    const isShown = opened.current === parameters;
    opened.current = parameters;
    if (!isShown || (isElsewhere && (parameters?.data || parameters?.entity))) {
      open(parameters ?? {}, parameters && leftOpenings.current.get(parameters));
    } else if (isElsewhere || awaited || failure) {
      if (isElsewhere) setIsModalOpen(false);
      reload();
    }
    if (!wifiInfo || isElsewhere) dispatch(MapActions.wifiRequest());
  });
  useFocusEffect(useCallback(() => arrive.current(), [parameters, campus]));

  useOnChange(markerDetail, (detail) => {
    if (!detail || !isFocused || !awaited) return;
    // What a notice or another screen leads to needn't be on the map yet.
    const isOnMap = [...markers, ...layerMarkers].some((marker) => isSamePlace(marker, detail));
    if (!isOnMap) dispatch(MapActions.markersSuccess([...markers, detail]));
    show(detail);
  });

  useOnError(failure, () => {
    if (!isFocused) return;
    if (isDetailServiceError && !isPlaceMissing) setAwaited(undefined);
    if (!isFailed) showToast({ type: 'error', text2: t(isConnected ? 'service_error_description' : 'no_internet') });
  });
  useOnChange(isConnected, () => {
    if (isConnected && failure && isFocused) reload();
  });

  const navigateToScreen: NavigateToScreen = (...screen) => {
    if (availableScreens?.includes(screen[0])) navigation.navigate(...screen);
  };

  const publicServices = useAddition('publicServices', campusKey(campus));
  const lacksIcons = publicServices === undefined && markers.some(({ entity }) => entity === 'publicservice');

  const isSheetOpen = isModalOpen && isFocused;
  const isCovered = coveredHeight > 0;
  const isAboutWifi = place === WIFI;
  const target = useMemo(() => {
    if (!place || !(isCovered || isAtPlace)) return markers;
    return isAboutWifi ? layerMarkers.filter(({ entity }) => entity === 'wifi') : [place];
  }, [isCovered, isAtPlace, place, markers, layerMarkers]);
  const wifiText = wifiInfo ?? (isWifiServiceError ? t('service_error_description') : undefined);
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
            leavePlace();
            dispatch(MapActions.setActiveTags(tags));
            requestMarkers(tags);
          }}
          activeLayers={activeLayerTags}
          onPressLayer={(layers) => {
            leavePlace();
            dispatch(MapActions.setActiveLayerTags(layers));
            dispatch(MapActions.layerMarkersRequest(layers));
          }}
          search={activeSearch.current}
          onSearch={(text) => {
            leavePlace();
            activeSearch.current = text;
            requestMarkers(activeTags);
          }}
          onHeaderReady={(height) => {
            if (!isCovered) setHeaderHeight(height);
          }}
          screenId={parameters?.webview?.id === undefined ? undefined : String(parameters.webview.id)}
        />
        {!isCovered && (
          <MapFooter
            onFooterReady={setFooterHeight}
            onLocationPress={() => map.current?.centerMapInCurrentLocation()}
            openWifiModal={() => {
              if (!wifiInfo) dispatch(MapActions.wifiRequest());
              show(WIFI);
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
        onPress={() => setIsModalOpen(false)}
      />
      {isFailed && (
        <View style={[styles.failure, { backgroundColor: theme.colors.general_background }]}>
          {isConnected ? <ServiceErrorMessage /> : <ConnectionErrorMessage onConnectionCheck={reload} />}
        </View>
      )}
      <MapModal
        isModalOpen={isSheetOpen}
        data={shownPlace}
        showOnMap={() => {
          setIsAtPlace(true);
          setIsModalOpen(false);
        }}
        onCover={setCoveredHeight}
        onRequestClose={() => setIsModalOpen(false)}
        navigateToMarker={navigateToMarker}
        navigateToScreen={navigateToScreen}
      />
      {(Object.values(loading).includes(true) || lacksIcons) && <Loading />}
    </ScreenView>
  );
}

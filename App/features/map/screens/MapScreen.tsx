import { useFocusEffect, useIsFocused, useNavigation } from '@react-navigation/native';
import { useCallback, useMemo, useRef, useState } from 'react';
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
import type { NavigateToScreen } from '../components/DefaultModal';
import { MapFooter } from '../components/MapFooter';
import { MapHeader } from '../components/MapHeader';
import { MapModal } from '../components/MapModal';
import type { NavigateToMarker } from '../components/MapModalNotices';
import { SmartMap, type SmartMapHandle } from '../components/SmartMap';
import type { MapMarker, MarkerDetail } from '../MapApi';
import MapActions from '../mapSlice';

/** Drawn over the map, but met before its many places by whoever goes on with the keyboard or a screen reader. */
const styles = StyleSheet.create({
  over: { ...StyleSheet.absoluteFill, zIndex: 1, justifyContent: 'space-between' },
  failure: { ...StyleSheet.absoluteFill, justifyContent: 'center' },
});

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
  const availableTags = useAppSelector((state) => state.config.mapData?.tags) ?? [];
  const availableScreens = useAppSelector((state) => state.user.availableScreens);
  const {
    markers,
    layerMarkers,
    markerDetail,
    activeTags,
    activeLayerTags,
    wifiInfo,
    isWifiServiceError,
    failure,
    ...loading
  } = useSlice(
    'map',
    'markers',
    'layerMarkers',
    'markerDetail',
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
  const activeSearch = useRef<string>(undefined);
  /** The place that is awaited. One that a notice or another screen leads to needn't be on the map yet. */
  const awaited = useRef<'onMap' | 'added'>(undefined);

  const show = (shown: MarkerDetail) => {
    awaited.current = undefined;
    setPlace(shown);
    setIsModalOpen(true);
  };
  const requestMarkers = (tags: readonly string[]) => dispatch(MapActions.markersRequest(tags, activeSearch.current));
  const requestWifi = () => {
    if (!wifiInfo) dispatch(MapActions.wifiRequest());
  };
  const navigateToMarker: NavigateToMarker = (...request) => {
    awaited.current = 'added';
    dispatch(MapActions.markerDetailRequest(...request));
  };
  const pressMarker = ({ entity, nid, longitude, latitude, start_date }: MapMarker) => {
    awaited.current = 'onMap';
    dispatch(MapActions.markerDetailRequest(entity ?? '', nid, longitude, latitude, start_date));
  };

  const open = ({ entity, id, data }: NonNullable<typeof parameters>) => {
    setIsModalOpen(false);
    if (entity && id) {
      navigateToMarker(entity, id);
      return;
    }
    awaited.current = undefined;
    activeSearch.current = undefined;
    setOpenings((count) => count + 1);
    dispatch(MapActions.clearTags());
    dispatch(MapActions.layerMarkersRequest([]));
    dispatch(MapActions.markersRequest([], undefined, data && [data]));
    if (data) show(data);
  };
  // Each opening brings parameters of its own, and a step back the former ones.
  const opened = useRef<typeof parameters>(undefined);
  useFocusEffect(
    useCallback(() => {
      if (opened.current !== parameters) open(parameters ?? {});
      opened.current = parameters;
      requestWifi();
    }, [parameters]),
  );

  useOnChange(markerDetail, (detail) => {
    if (!detail || !isFocused || !awaited.current) return;
    if (awaited.current === 'added' && detail.entity !== 'event') {
      dispatch(MapActions.markersSuccess([...markers, detail]));
    }
    show(detail);
  });

  const isEmpty = !markers.length && !layerMarkers.length;
  useOnError(failure, () => {
    if (!isFocused || isEmpty) return;
    showToast({ type: 'error', text2: t(isConnected ? 'service_error_description' : 'no_internet') });
  });
  const reload = () => {
    if (isEmpty && parameters?.entity) {
      open(parameters);
      return;
    }
    requestMarkers(activeTags);
    dispatch(MapActions.layerMarkersRequest(activeLayerTags));
  };
  useOnChange(isConnected, () => {
    if (isConnected && failure && isFocused) reload();
  });

  const navigateToScreen: NavigateToScreen = (...screen) => {
    if (availableScreens?.includes(screen[0])) navigation.navigate(...screen);
  };

  const isSheetOpen = isModalOpen && isFocused;
  const isCovered = coveredHeight > 0;
  const isAboutWifi = place === WIFI;
  const target = useMemo(() => {
    if (!isCovered || !place) return markers;
    return isAboutWifi ? layerMarkers.filter(({ entity }) => entity === 'wifi') : [place];
  }, [isCovered, place, markers, layerMarkers]);
  const wifiText = wifiInfo ?? (isWifiServiceError ? t('service_error_description') : undefined);
  const shownPlace = isAboutWifi ? { ...WIFI, title: t('wifi_tag'), description: wifiText } : place;

  return (
    <ScreenView fullScreen>
      <View style={styles.over} pointerEvents="box-none">
        <MapHeader
          key={openings}
          isVisible={!isCovered}
          availableTags={availableTags}
          activeTags={activeTags}
          onPressTag={(tags) => {
            dispatch(MapActions.setActiveTags(tags));
            requestMarkers(tags);
          }}
          activeLayers={activeLayerTags}
          onPressLayer={(layers) => {
            dispatch(MapActions.setActiveLayerTags(layers));
            dispatch(MapActions.layerMarkersRequest(layers));
          }}
          onSearch={(text) => {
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
              requestWifi();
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
        onMarkerPress={pressMarker}
        onPress={() => setIsModalOpen(false)}
      />
      {!!failure && isEmpty && (
        <View style={[styles.failure, { backgroundColor: theme.colors.general_background }]}>
          {isConnected ? <ServiceErrorMessage /> : <ConnectionErrorMessage onConnectionCheck={reload} />}
        </View>
      )}
      <MapModal
        isModalOpen={isSheetOpen}
        data={shownPlace}
        onCover={setCoveredHeight}
        onRequestClose={() => setIsModalOpen(false)}
        navigateToMarker={navigateToMarker}
        navigateToScreen={navigateToScreen}
      />
      {Object.values(loading).includes(true) && <Loading />}
    </ScreenView>
  );
}

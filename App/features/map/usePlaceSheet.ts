import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { useAppDispatch, useSlice } from '../../core/store/hooks';
import { useOnChange } from '../../ui/hooks/useOnChange';
import { useOnError } from '../../ui/hooks/useOnError';
import type { NavigateToMarker } from './components/MapModalNotices';
import { isSamePlace } from './drawMarkers';
import type { MarkerDetail } from './MapApi';
import MapActions from './mapSlice';

interface AwaitedPlace {
  request: Parameters<NavigateToMarker>;
  /** The map was opened for it. */
  isOpening: boolean;
}

export type PlaceSheet = ReturnType<typeof usePlaceSheet>;

/** The place in the map's sheet, and the one that it waits for. */
export function usePlaceSheet() {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const { markers, layerMarkers, markerDetail, isDetailServiceError, failure } = useSlice(
    'map',
    'markers',
    'layerMarkers',
    'markerDetail',
    'isDetailServiceError',
    'failure',
  );
  const [place, setPlace] = useState<MarkerDetail>();
  const [isOpen, setIsOpen] = useState(false);
  const [isAtPlace, setIsAtPlace] = useState(false);
  const [awaited, setAwaited] = useState<AwaitedPlace>();
  const isMissing = !!awaited?.isOpening && isDetailServiceError;

  const forget = () => {
    setAwaited(undefined);
    setIsAtPlace(false);
  };
  const show = (shown: MarkerDetail) => {
    forget();
    setPlace(shown);
    setIsOpen(true);
  };
  useOnChange(markerDetail, (detail) => {
    if (!detail || !isFocused || !awaited) return;
    // What a notice or another screen leads to needn't be on the map yet.
    const isOnMap = [...markers, ...layerMarkers].some((marker) => isSamePlace(marker, detail));
    if (!isOnMap) dispatch(MapActions.markersSuccess([...markers, detail]));
    show(detail);
  });
  useOnError(failure, () => {
    if (isFocused && isDetailServiceError && !isMissing) setAwaited(undefined);
  });

  return {
    place,
    isOpen,
    /** Without its sheet the camera stays at the place as well. */
    isAtPlace,
    awaited,
    /** Others would pass for the place that the map was opened for. */
    isMissing,
    show,
    request(request: AwaitedPlace['request'], isOpening = false) {
      setAwaited({ request, isOpening });
      dispatch(MapActions.markerDetailRequest(...request));
    },
    close: () => setIsOpen(false),
    showOnMap() {
      setIsAtPlace(true);
      setIsOpen(false);
    },
    /** The person goes on with all places. */
    leavePlace() {
      setIsAtPlace(false);
      if (isMissing) setAwaited(undefined);
    },
    forget,
  };
}

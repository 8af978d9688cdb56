/*
 * Decides, whenever the map gains focus or its parameters or campus change, whether to open
 * something new, restore what an earlier opening showed, or load again. The parameters object
 * identifies an opening: its state is stored under that object when another one arrives, and
 * looked up when it returns. Markers and tags live in the store and the place in the sheet, so
 * restoring means writing both back.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { useAppDispatch, useAppSelector, useSlice } from '../../core/store/hooks';
import { useLatest } from '../../ui/hooks/useLatest';
import { useParameters } from '../../ui/hooks/useParameters';
import type { MapMarker, MarkerDetail } from './MapApi';
import MapActions from './mapSlice';
import type { PlaceSheet } from './usePlaceSheet';

/** What the map showed when another opening took its place. */
interface Left {
  tags: string[];
  layers: string[];
  search?: string;
  markers: MapMarker[];
  place?: MarkerDetail;
}

/** One map for all openings: each changes what it shows, and a step back finds it as it was left. */
export function useMapOpenings(sheet: PlaceSheet) {
  const dispatch = useAppDispatch();
  const parameters = useParameters<'MAP'>();
  const campus = useAppSelector((state) => state.config.campusPreference);
  const {
    markers,
    layerMarkers,
    campus: shownCampus,
    activeTags,
    activeLayerTags,
    wifiInfo,
    failure,
    loadingMarkers,
  } = useSlice(
    'map',
    'markers',
    'layerMarkers',
    'campus',
    'activeTags',
    'activeLayerTags',
    'wifiInfo',
    'failure',
    'loadingMarkers',
  );
  const [openings, setOpenings] = useState(0);
  // A ref, so that a request made right after a change reads the new text without waiting for a
  // render.
  const search = useRef<string>(undefined);
  const { awaited } = sheet;

  const requestMarkers = (tags: readonly string[]) => dispatch(MapActions.markersRequest(tags, search.current));
  const reload = () => {
    // A place still waited for is requested again alone, and keeps its isOpening flag.
    if (awaited) {
      sheet.request(awaited.request, awaited.isOpening);
      return;
    }
    requestMarkers(activeTags);
    dispatch(MapActions.layerMarkersRequest(activeLayerTags));
  };
  const open = ({ entity, id, data }: NonNullable<typeof parameters>, left?: Left) => {
    sheet.close();
    // A step back skips this even if its parameters name a place, because the stored state already
    // holds what was shown.
    if (entity && id && !left) {
      sheet.request([entity, id], true);
      return;
    }
    sheet.forget();
    search.current = left?.search;
    setOpenings((count) => count + 1);
    // Has to come before the stored tags are set, or it would wipe them again.
    dispatch(MapActions.clearTags());
    if (left) {
      dispatch(MapActions.setActiveTags(left.tags));
      dispatch(MapActions.setActiveLayerTags(left.layers));
    }
    dispatch(MapActions.layerMarkersRequest(left?.layers ?? []));
    dispatch(MapActions.markersRequest(left?.tags ?? [], left?.search, left?.markers ?? (data && [data])));
    const shown = left ? left.place : data;
    if (shown) sheet.show(shown);
  };
  // Each opening brings parameters of its own, and a step back the former ones.
  const opened = useRef<typeof parameters>(undefined);
  // Weak keys let a stored state go once nothing else holds its parameters.
  const leftOpenings = useRef(new WeakMap<object, Left>());
  const arrive = useLatest(() => {
    const isElsewhere = campus !== shownCampus;
    const isEmpty = !markers.length && !layerMarkers.length;
    if (isElsewhere) {
      dispatch(MapActions.changeMapCampus(campus));
      // The stored states belong to the former campus and would bring back its markers.
      leftOpenings.current = new WeakMap();
    } else if (opened.current && opened.current !== parameters && !awaited && !isEmpty && !loadingMarkers) {
      leftOpenings.current.set(opened.current, {
        ...{ tags: activeTags, layers: activeLayerTags, search: search.current, markers },
        place: sheet.isOpen ? sheet.place : undefined,
      });
    }
    // Read before the next line overwrites it. On a first focus without parameters both sides are
    // undefined, so nothing is opened and the reload branch below decides.
    const isShown = opened.current === parameters;
    opened.current = parameters;
    if (!isShown || (isElsewhere && (parameters?.data || parameters?.entity))) {
      open(parameters ?? {}, parameters && leftOpenings.current.get(parameters));
    } else if (isElsewhere || awaited || failure) {
      if (isElsewhere) sheet.close();
      reload();
    }
    if (!wifiInfo || isElsewhere) dispatch(MapActions.wifiRequest());
  });
  // The callback changes only with parameters or campus, while arrive.current still sees the
  // latest markers and tags.
  useFocusEffect(useCallback(() => arrive.current(), [parameters, campus]));

  return { openings, search, requestMarkers, reload };
}

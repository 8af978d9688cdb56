import { BuildConfig } from '../../../platform/BuildConfig';
import type { MapItem } from './places';
import { useAddition } from './useAddition';

/** What the map button of a building opens: undefined while it is on its way, and null when there is none. */
export const usePlace = (building: string | number | null | undefined): MapItem | null | undefined =>
  useAddition('places', BuildConfig.HUAWEI ? null : building);

import { call, type SagaGenerator } from 'typed-redux-saga';
import { API } from '../../core/api/API';
import { getCurrentLanguage } from '../../core/i18n/Translator';
import { serviceErrorLog } from '../../core/Utils';
import { readList } from './answerWith';

type Code = string | number;

/** What the map opens. */
export interface MapItem {
  entity: string;
  id: Code;
}

/** A building, and the item of the map that shows it. */
export interface ClassroomMapRecord {
  field_id?: Code | null;
  entity_father?: string | null;
  entity_father_id?: Code | null;
}

/** Null when the map doesn't show the record's building. */
export type WithPlace<Item> = Item & { mapData: MapItem | null };

const getMapData = (buildings: readonly string[]) =>
  API.get<ClassroomMapRecord[]>(`/cms/classroom/${buildings.map(encodeURIComponent).join('+')}`, {
    queryParams: { langcode: getCurrentLanguage() },
  });

/**
 * Adds to records what the map shows of their buildings, with one call for all of them. Its failure costs only the map
 * buttons.
 */
export function* withPlaces<Item extends object>(
  items: readonly Item[],
  buildingOf: (item: Item) => Code | null | undefined,
): SagaGenerator<WithPlace<Item>[]> {
  const places = new Map<string, MapItem>();
  try {
    const buildings = new Set(items.map((item) => String(buildingOf(item) ?? '')).filter(Boolean));
    const { data } = yield* call(getMapData, [...buildings]);
    for (const place of readList<ClassroomMapRecord>(data, 'Wrong data received after classroom api call')) {
      const { field_id, entity_father: entity, entity_father_id: id } = place;
      const building = String(field_id);
      if (entity && id && !places.has(building)) places.set(building, { entity, id });
    }
  } catch (error) {
    serviceErrorLog(error);
  }
  return items.map((item) => ({ ...item, mapData: places.get(String(buildingOf(item))) ?? null }));
}

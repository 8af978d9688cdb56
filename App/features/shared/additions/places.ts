import { call, type SagaGenerator } from 'typed-redux-saga';
import { API } from '../../../core/api/API';
import { getCurrentLanguage } from '../../../core/i18n/Translator';
import { readList } from '../answerWith';
import { findLater } from './findLater';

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

const getMapData = (buildings: readonly string[]) =>
  API.get<ClassroomMapRecord[]>(`/cms/classroom/${buildings.map(encodeURIComponent).join('+')}`, {
    queryParams: { langcode: getCurrentLanguage() },
  });

/** Finds what the map shows of buildings, with one call for all of them. */
export const findPlaces = (buildings: readonly (Code | null | undefined)[]): SagaGenerator<void> =>
  findLater('places', buildings, function* (asked) {
    const { data } = yield* call(getMapData, asked);
    const places = readList<ClassroomMapRecord>(data, 'Wrong data received after classroom api call');
    return (building) => {
      const { entity_father: entity, entity_father_id: id } =
        places.find((place) => String(place.field_id) === building && place.entity_father && place.entity_father_id) ??
        {};
      return entity && id ? { entity, id } : null;
    };
  });

import { API } from '../../core/api/API';
import { getCurrentLanguage } from '../../core/i18n/Translator';
import type { PagedResponse } from '../shared/answerWith';

/** One workplace. */
export interface SpaceRecord {
  codigo_espacio?: string | null;
  nombre_espacio?: string | null;
  /** "LIBRE", "OCUPADO" or "RESERVADO". */
  id_estado?: string | null;
  tipo_espacio?: { id_tipo_espacio?: string | number | null } | null;
  /** What the person may do with it now, in the order of the buttons. */
  acciones?: string[] | null;
  personas?: { nombre_completo?: string | null }[] | null;
  /** How many people it holds. */
  ocupacion?: string | number | null;
  hora_inicio?: string | null;
}

export interface SpaceListItem {
  espacio?: SpaceRecord | null;
}

export interface SpaceStatusCount {
  id_estado?: string | null;
  num_espacios?: number | null;
}

export interface SpaceType {
  id_tipo_espacio?: string | number | null;
  nombre_tipo_espacio?: string | null;
}

/** The first error also tells of a success. */
interface ActionReply {
  errors?: { status?: string | number | null; title?: string | null }[] | null;
}

/** What chooses the workplaces of a list. */
export interface SpacesQuestion {
  statusId?: string | null;
  /** Without one, those of all types. */
  spaceType?: string | number | null;
  search?: string;
}

declare module '../../core/routes' {
  interface OwnParameters {
    SPACE_TYPES: { statusId: string; title: string };
    /** The code of a workplace, or its name. */
    SPACES_DETAIL: { id: string };
  }
}

const SPACE_NUMBERS: readonly (keyof SpaceStatusCount)[] = ['num_espacios'];

type Identity = string | null;

/** This service knows people by their user name. */
const as = (identity: Identity) => ({ 'custom:user_identity': identity, language: getCurrentLanguage() });

const getSpaceList = (path: string, queryParams: Record<string, unknown>) =>
  API.get<PagedResponse<SpaceListItem>>(`/general/spaces/${path}`, { queryParams });

export const SpacesUseApi = {
  getOccupiedSpacesApi: (identity: Identity, page: number) =>
    getSpaceList('occupiedspacesuser', { ...as(identity), page }),

  getUsedSpacesApi: (identity: Identity, page: number) => getSpaceList('moreused', { ...as(identity), page }),

  getTypesSpaceApi: () =>
    API.get<PagedResponse<SpaceType>>('/general/spaces/typesspace', {
      queryParams: { language: getCurrentLanguage() },
    }),

  getSpacesOccupancyApi: (identity: Identity) =>
    API.get<PagedResponse<SpaceStatusCount>>('/general/spaces/occupiedspaces', {
      queryParams: as(identity),
      numbers: SPACE_NUMBERS,
    }),

  getSpacesApi: (identity: Identity, { search, statusId, spaceType }: SpacesQuestion, page: number) =>
    getSpaceList('obtainspaces', {
      ...as(identity),
      page,
      search: search || null,
      status: statusId || null,
      space_type_id: spaceType || null,
    }),

  getSpaceDetailApi: (space_code: string, identity: Identity) =>
    API.get<SpaceRecord | null>('/general/spaces/obtainspace', { queryParams: { ...as(identity), space_code } }),

  selectSpaceApi: (space_code: SpaceRecord['codigo_espacio'], accion: string, identity: Identity) =>
    API.post<ActionReply | null>('/general/spaces/spaceaction', {
      queryParams: { ...as(identity), space_code },
      body: { accion },
    }),
};

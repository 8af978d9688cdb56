/*
 * Builds one loader for each list of research choices. Every loader is made by fetchLookup from a
 * way to pick the API method, the field that serves as an entry's name, the two actions that
 * report the outcome and a text for an answer of the wrong shape. The API object is not imported
 * as a value here: the bindings hand it over at run time. The actions are read while this module
 * loads, so the slice must be evaluated first and must not import the workflows.
 */
import { fetchLookup } from '../../shared/lookups/lookups';
import type { ConfigInvestigationApi } from './ConfigInvestigationApi';
import ConfigInvestigationActions from './investigationSlice';

/**
 * Taken from the object itself, so a renamed or retyped API method shows up here as a compile
 * error.
 */
type Api = typeof ConfigInvestigationApi;

/**
 * The selector returns the method without calling it; the call and its arguments are left to
 * fetchLookup.
 */
export const getProjectTypes = fetchLookup((api: Api) => api.getProjectTypes, {
  nameOf: ({ descripcion_tipo_proyecto }) => descripcion_tipo_proyecto,
  success: ConfigInvestigationActions.getProjectTypesSuccess,
  failure: ConfigInvestigationActions.getProjectTypesFailure,
  wrongData: 'Wrong data received after project types api call',
});

export const getProjectStatuses = fetchLookup((api: Api) => api.getProjectStatuses, {
  // The name of a status is in a field without the word for project, unlike that of a type.
  nameOf: ({ descripcion_estado }) => descripcion_estado,
  success: ConfigInvestigationActions.getProjectStatusesSuccess,
  failure: ConfigInvestigationActions.getProjectStatusesFailure,
  wrongData: 'Wrong data received after project statuses api call',
});

export const getProjectsReduced = fetchLookup((api: Api) => api.getProjectsReduced, {
  nameOf: ({ nombre_proyecto }) => nombre_proyecto,
  success: ConfigInvestigationActions.getProjectsReducedSuccess,
  failure: ConfigInvestigationActions.getProjectsReducedFailure,
  wrongData: 'Wrong data received after reduced projects api call',
});

export const getFinancialEntities = fetchLookup((api: Api) => api.getFinancialEntities, {
  nameOf: ({ nombre_entidadfinanciadora }) => nombre_entidadfinanciadora,
  success: ConfigInvestigationActions.getFinancialEntitiesSuccess,
  failure: ConfigInvestigationActions.getFinancialEntitiesFailure,
  wrongData: 'Wrong data received after financial entities api call',
});

export const getAnnouncementTypes = fetchLookup((api: Api) => api.getAnnouncementTypes, {
  nameOf: ({ descripcion_tipoconv }) => descripcion_tipoconv,
  success: ConfigInvestigationActions.getAnnouncementTypesSuccess,
  failure: ConfigInvestigationActions.getAnnouncementTypesFailure,
  wrongData: 'Wrong data received after announcement types api call',
});

export const getAnnouncementStatuses = fetchLookup((api: Api) => api.getAnnouncementStatuses, {
  // Ends in "conv", which sets it apart from descripcion_estado of the project statuses.
  nameOf: ({ descripcion_estadoconv }) => descripcion_estadoconv,
  success: ConfigInvestigationActions.getAnnouncementStatusesSuccess,
  failure: ConfigInvestigationActions.getAnnouncementStatusesFailure,
  wrongData: 'Wrong data received after announcement statuses api call',
});

/*
 * Fetches the funds for the full list and the widget, and the parameters of the economic report.
 * The two lists go through fetchPage, while the report is not a page and is checked by hand within
 * answerWith.
 */
import { call } from 'typed-redux-saga';
import { isRecord } from '../../../core/api/failure';
import { answerWith, fetchPage } from '../../shared/answerWith';
import type { SituationFundsApi } from './SituationFundsApi';
import SituationFundsActions from './situationFundsSlice';

type Api = typeof SituationFundsApi;

/**
 * With a project's code the API sends that code and leaves the page out, so page counts only for
 * the list of all projects.
 */
export const getSituationFunds = (
  api: Api,
  { project, page }: ReturnType<typeof SituationFundsActions.situationFundsRequest>,
) =>
  fetchPage(() => api.getSituationEconomic(page, project?.codigo_proyecto), {
    success: SituationFundsActions.situationFundsSuccess,
    failure: SituationFundsActions.situationFundsFailure,
    wrongData: 'Wrong data received after situation and funds api call',
    log: 'Situacion de fondos OK',
  });

export const getSituationFundsWidget = (api: Api) =>
  fetchPage(() => api.getSituationEconomic(0), {
    success: SituationFundsActions.situationFundsWidgetSuccess,
    failure: SituationFundsActions.situationFundsWidgetFailure,
    wrongData: 'Wrong data received after situation and funds widget api call',
  });

export const getEconomicReport = (api: Api) =>
  answerWith(SituationFundsActions.situationFundsEconomicReportFailure, function* () {
    const { data } = yield* call(api.getEconomicReport);
    const parameters = isRecord(data) ? data.parametros : undefined;
    // One parametros sits inside another: { parametros: { parametros: [] } } has the outer one but
    // counts as empty, and ends in the error below.
    const list = isRecord(parameters) ? parameters.parametros : undefined;
    const isEmpty = !list || (Array.isArray(list) && list.length === 0);
    if (!parameters || isEmpty) throw new Error('Wrong data received after economic report api call');
    // The checked parameters are put back over the optional field, as EconomicReport requires
    // them.
    return SituationFundsActions.situationFundsEconomicReportSuccess({ ...data, parametros: parameters });
  });

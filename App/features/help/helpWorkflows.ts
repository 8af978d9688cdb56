/*
 * Answers the three help requests: each workflow hands fetchList an API call and the actions to
 * send for a good or a bad answer.
 */
import { fetchList } from '../shared/answerWith';
import type { HelpApi } from './HelpApi';
import { HelpActions } from './helpSlice';

type Api = typeof HelpApi;

export const getHelp = (api: Api, { category, search, page }: ReturnType<typeof HelpActions.helpRequest>) =>
  fetchList(() => api.getHelpApi(category, search, page), {
    // The API's question and answer become name and content here, the shape that the slice
    // declares and the screen draws.
    success: (questions) =>
      HelpActions.helpSuccess(questions.map(({ question, answer }) => ({ name: question, content: answer }))),
    failure: HelpActions.helpFailure,
    wrongData: 'Wrong data received after help api call',
    log: 'Ayudas OK',
  });

export const getHelpTags = (api: Api) =>
  fetchList(api.getHelpTagsApi, {
    success: HelpActions.tagsHelpSuccess,
    failure: HelpActions.tagsHelpFailure,
    wrongData: 'Wrong data received after help category api call',
  });

export const getHelpContact = (api: Api) =>
  fetchList(api.getHelpContact, {
    // The contact is the first item. An empty list gives null, which the screen shows as no
    // footer.
    success: ([contact = null]) => HelpActions.helpContactSuccess(contact),
    failure: HelpActions.helpContactFailure,
    wrongData: 'Wrong data received after contact help api call',
  });

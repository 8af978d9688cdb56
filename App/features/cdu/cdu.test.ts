/*
 * Runs the feature against prepared answers and follows both token requests from the action to the
 * state. The first round brings tokens; the second brings answers without one and must end as a
 * failure in both slices.
 */
import { DevicePreferences } from '../../platform/preferences';
import { openFeatures } from '../../testing/openFeatures';
import { cdu } from '.';
import { AssistanceActions, CduActions } from './cduSlices';

const CARD = '/general/cdu/usertoken';
const ATTENDANCE = '/general/utilities/identitytoken';

test('tokens come for the person, stay off the phone, and an answer without one is a failure', async () => {
  await DevicePreferences.setItem('full_username', 'ana.gil');
  const { ask, answers, calls } = await openFeatures([cdu], {
    [CARD]: { user_tokens: ['made-up'] },
    [ATTENDANCE]: { token: 'made-up' },
  });
  const askBoth = async () => {
    await ask(CduActions.tokensRequest());
    return ask(AssistanceActions.tokenRequest());
  };
  expect(await askBoth()).toMatchObject({
    cdu: { tokens: ['made-up'], loading: false, isServiceError: false },
    assistance: { token: 'made-up', loading: false, error: null },
  });
  expect(calls.map(({ queryParams }) => queryParams?.user_name)).toEqual(['ana.gil', 'ana.gil']);
  // No slice of the feature may name a field to keep, so a field added there breaks this line.
  expect(cdu.slices.flatMap(({ keep }) => keep)).toEqual([]);

  // Changed in place, so the same store goes from success to failure and the tokens of the first
  // round must be gone.
  Object.assign(answers, { [CARD]: {}, [ATTENDANCE]: { token: '' } });
  expect(await askBoth()).toMatchObject({
    cdu: { tokens: null, loading: false, isServiceError: true },
    assistance: { token: null, loading: false, error: 'Wrong data received after assistance token api call' },
  });
});

/*
 * Sends four answers of the sustainability call through the wellness feature and checks the state
 * that each one leaves. A page with an empty body gives null without an error, whereas an empty
 * list or a text sets the error flag.
 */
import { openFeatures } from '../../testing/openFeatures';
import { wellness } from '.';
import { WellnessActions } from './wellnessSlices';

test.each([
  ['a page', [{ title: 'Green', body: '<p>Rain</p>' }], { title: 'Green', body: '<p>Rain</p>' }, false],
  ['a page that is still empty', [{ title: 'Green', body: '' }], null, false],
  ['no page', [], null, true],
  ['a text', '<html>', null, true],
])('the answer is %s', async (_case, answer, sustainability, isSustainabilityServiceError) => {
  const { ask } = await openFeatures([wellness], { '/cms/sustainability': answer });
  const state = await ask(WellnessActions.sustainabilityWellnessRequest());
  expect(state.wellness).toMatchObject({ sustainability, isSustainabilityServiceError, loadingSustainability: false });
});

import { openFeatures } from '../../core/store/openFeatures';
import { wellness } from '.';
import { WellnessActions } from './wellnessSlices';

test.each([
  ['a page', [{ title: 'Green', body: '<p>Rain</p>' }], [{ title: 'Green', body: '<p>Rain</p>' }], false],
  ['a page that is still empty', [{ title: 'Green', body: '' }], [], false],
  ['no page', [], [], true],
  ['a text', '<html>', [], true],
])('the answer is %s', async (_case, answer, sustainability, isServiceError) => {
  const { ask } = await openFeatures([wellness], { '/cms/sustainability': answer });
  const state = await ask(WellnessActions.sustainabilityWellnessRequest());
  expect(state.sustainability).toMatchObject({ sustainability, isServiceError, hasMorePages: false, loading: false });
});

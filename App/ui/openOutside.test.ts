/*
 * Checks that quick presses on one link open it once, and that a failed try doesn't block the next
 * press.
 */
import { openLink } from '../platform/links';
import { openOutside } from './openOutside';

jest.mock('../platform/links', () => ({ openLink: jest.fn(async () => undefined) }));

test('a link opens once for several presses, and at once when the last try has failed', async () => {
  openOutside('tel:1');
  openOutside('tel:1');
  expect(openLink).toHaveBeenCalledTimes(1);
  jest.mocked(openLink).mockRejectedValueOnce(new Error('refused'));
  openOutside('tel:2');
  // Gives the rejection time to clear the remembered link.
  await Promise.resolve();
  openOutside('tel:2');
  // One call for `tel:1` and two for `tel:2`.
  expect(openLink).toHaveBeenCalledTimes(3);
});

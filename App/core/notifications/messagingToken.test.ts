import { deleteToken, getToken } from '../../platform/push';
import { dropMessagingToken, messagingToken } from './messagingToken';

jest.mock('../../platform/push', () => ({ deleteToken: jest.fn(), getToken: jest.fn(async () => 'next') }));

test('no token is used before the last person has lost theirs', async () => {
  jest.mocked(deleteToken).mockRejectedValue(new Error('offline'));
  await expect(dropMessagingToken()).rejects.toThrow('offline');
  await expect(messagingToken()).rejects.toThrow('offline');
  expect(getToken).not.toHaveBeenCalled();

  jest.mocked(deleteToken).mockResolvedValue(undefined);
  expect(await messagingToken()).toBe('next');
  expect(await messagingToken()).toBe('next');
  expect(deleteToken).toHaveBeenCalledTimes(3);
});

import { expect, test, vi } from 'vitest';
import { nextMessage } from './phone';
import { UtilityManager } from './utilityManager';

vi.mock('./phone', () => ({ nextMessage: vi.fn() }));

test.each([
  ['4821 is your code. Never share it. FA+9qCX9VSu', '4821'],
  ['Timeout Error.', ''],
])('only the last who asked gets the code of "%s"', async (message, code) => {
  let arrive = (_message: string) => {};
  vi.mocked(nextMessage).mockReturnValue(
    new Promise((done) => {
      arrive = done;
    }),
  );
  const [first, second] = [vi.fn(), vi.fn()];
  UtilityManager.getOTP(first);
  UtilityManager.getOTP(second);
  arrive(message);
  await vi.waitFor(() => expect(second).toHaveBeenCalled());
  expect(first.mock.calls).toEqual([['']]);
  expect(second.mock.calls).toEqual([[code]]);
});

test('a phone that can read no messages is asked again the next time', async () => {
  vi.mocked(nextMessage).mockRejectedValue(new Error('no such service'));
  const callback = vi.fn();
  UtilityManager.getOTP(callback);
  await vi.waitFor(() => expect(callback).toHaveBeenCalledWith(''));
  vi.mocked(nextMessage).mockResolvedValue('1234');
  UtilityManager.getOTP(callback);
  await vi.waitFor(() => expect(callback).toHaveBeenLastCalledWith('1234'));
});

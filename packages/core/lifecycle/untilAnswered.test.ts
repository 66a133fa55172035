import { ConnectionFailure, OfflineFailure } from '@core/http';
import { AgentScope, sendUntilAnswered, untilAnswered } from '.';

test('who asks again for an agent gives up as soon as that agent leaves', async () => {
  jest.useFakeTimers();
  const ask = jest.fn(async () => {
    throw new Error('No network');
  });
  const answer = expect(untilAnswered(ask, AgentScope.watch())).rejects.toThrow('No network');
  await jest.advanceTimersByTimeAsync(1000);
  expect(ask).toHaveBeenCalledTimes(2);

  await AgentScope.empty();

  await answer;
  expect(ask).toHaveBeenCalledTimes(2);
  expect(jest.getTimerCount()).toBe(0);
});

test('what may have arrived is not called unsent, though the phone is offline by then', async () => {
  jest.useFakeTimers();
  const send = jest.fn().mockRejectedValue(new OfflineFailure());
  await expect(sendUntilAnswered(send)).rejects.toThrow(OfflineFailure);
  expect(send).toHaveBeenCalledTimes(1);

  const lost = new ConnectionFailure();
  const answer = expect(sendUntilAnswered(send.mockRejectedValueOnce(lost))).rejects.toBe(lost);
  await jest.runAllTimersAsync();

  await answer;
});

import { AgentScope, untilAnswered } from '.';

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

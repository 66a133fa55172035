import { ConnectionFailure, HttpFailure, NO_INTERNET_ERROR, OfflineFailure } from '@core/http';
import { AgentScope, settle } from '.';

const answered = (status: number) =>
  new HttpFailure({ status, text: '', headers: { get: () => null } });

const refusal = answered(409);
const lost = new ConnectionFailure();

test.each([
  { name: 'an answer settles it', sent: 'receipt', outcome: 'done', asked: 0 },
  { name: 'a refusal settles it', sent: refusal, outcome: 'refused', asked: 0 },
  {
    name: 'a phone without a network sends nothing',
    sent: new OfflineFailure(),
    outcome: 'unsent',
    asked: 0,
  },
  { name: 'so it is in the main shell', sent: NO_INTERNET_ERROR, outcome: 'unsent', asked: 0 },
  { name: 'a lost answer is no refusal', sent: lost, wasDone: [true], outcome: 'done', asked: 1 },
  {
    name: 'nor is a service that breaks down',
    sent: answered(504),
    wasDone: [true],
    outcome: 'done',
    asked: 1,
  },
  {
    name: 'what has not happened may be ordered again',
    sent: lost,
    wasDone: [false, false],
    outcome: 'refused',
    asked: 2,
  },
  {
    name: 'a service may still be at it when the phone was cut off',
    sent: lost,
    wasDone: [false, true],
    outcome: 'done',
    asked: 2,
  },
  {
    name: 'it is asked until somebody knows',
    sent: lost,
    wasDone: [lost, lost, true],
    outcome: 'done',
    asked: 3,
  },
  {
    name: 'it stays unclear where nobody does',
    sent: lost,
    wasDone: Array(5).fill(lost),
    outcome: 'unclear',
    asked: 5,
  },
])('$name', async ({ sent, wasDone = [], outcome, asked }) => {
  jest.useFakeTimers();
  const answers = [...wasDone];
  const look = jest.fn(async () => {
    const answer = answers.shift();
    if (typeof answer !== 'boolean') throw answer;
    return answer;
  });
  const settlement = settle({
    send: async () => {
      if (sent === 'receipt') return sent;
      throw sent;
    },
    wasDone: look,
  });
  await jest.advanceTimersByTimeAsync(60_000);

  expect(await settlement).toMatchObject(
    outcome === 'done' ? { outcome } : { outcome, failure: sent },
  );
  expect(look).toHaveBeenCalledTimes(asked);
});

test('a service that was too slow to answer may still be at it', async () => {
  jest.useFakeTimers();
  let isDone = false;
  setTimeout(() => {
    isDone = true;
  }, 35_000);
  const settlement = settle({
    send: () => new Promise((_, reject) => setTimeout(reject, 30_000, lost)),
    wasDone: async () => isDone,
  });
  await jest.advanceTimersByTimeAsync(60_000);
  expect(await settlement).toEqual({ outcome: 'done' });
});

test('where nobody can look, nobody is kept waiting', async () => {
  jest.useFakeTimers();
  const settlement = settle({ send: () => Promise.reject(lost) });
  expect(await settlement).toMatchObject({ outcome: 'unclear' });
});

test('nobody looks any longer for an agent who has left', async () => {
  const wasDone = jest.fn(async () => Promise.reject(lost));
  const settlement = settle({ send: () => Promise.reject(lost), wasDone });
  await AgentScope.empty();
  expect(await settlement).toMatchObject({ outcome: 'unclear' });
  expect(wasDone.mock.calls.length).toBeLessThan(3);
});

import { AgentScope } from './AgentScope';

/** In milliseconds. */
export const pauses = [1_000, 4_000, 10_000, 30_000];

/** Nobody waits any longer for an agent who has left. */
export const wait = (time: number) =>
  new Promise<void>((resolve) => {
    const end = () => {
      clearTimeout(timer);
      forget();
      resolve();
    };
    const timer = setTimeout(end, time);
    const forget = AgentScope.add(end);
  });

/**
 * Asks again while no answer comes. A phone breaks off the requests of an app that the agent leaves, and
 * is without a network in every lift: what matters must not hang on one request.
 */
export async function untilAnswered<Answer>(
  ask: () => Promise<Answer>,
  mayAskAgain: (failure: unknown) => boolean,
) {
  for (const pause of pauses) {
    try {
      return await ask();
    } catch (failure) {
      if (!mayAskAgain(failure)) throw failure;
      await wait(pause);
      // The agent may have logged out meanwhile.
      if (!mayAskAgain(failure)) throw failure;
    }
  }
  return ask();
}

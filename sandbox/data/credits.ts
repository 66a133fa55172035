import { shared } from '../World';

/** What the agents can spend; all of a market draw on it. */
export const creditsOf = shared(() => ({ ad: 120, crest: 40 }));

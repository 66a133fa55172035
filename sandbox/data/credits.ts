import { shared } from '../World';

/** What the agents can spend; all of a market draw on it. */
export const creditsOf = shared(({ profile }) => ({
  ad: profile === 'orl' ? 740 : 120,
  crest: 40,
}));

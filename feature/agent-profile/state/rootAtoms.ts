import { atom } from 'jotai';

// Filled by the navigator before any screen shows.

/** The agent whose profile is shown: the one who is logged in. */
export const agentIdAtom = atom<number>();

/** The page from which the profile was opened. */
export const originPageAtom = atom<string>();

export const leadIntentAtom = atom<string>();

/** Opens the agent's ratings and reviews, where the host has such a page. */
export const ratingsPressAtom = atom<(() => void) | undefined>();

import { openStore } from '@platform/storage/openStore';

export const kelpioStorage = openStore('kelpio');

export const KelpioStorageKey = {
  /** True once the agent has been through the introduction. */
  IntroCompleted: 'kelpio-intro-completed',
} as const;

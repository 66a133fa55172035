import { openStore } from '@platform/storage/openStore';

/** What the agent has seen and done of the insights on this phone. An item is true, or it is not there. */
export const unifiedLPIStorage = openStore('unified-lpi');

/** Acts the first time on this phone. */
export function onceEver(key: string, act: () => void) {
  if (unifiedLPIStorage.getBoolean(key)) return;
  unifiedLPIStorage.set(key, true);
  act();
}

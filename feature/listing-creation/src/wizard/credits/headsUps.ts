import { defaultStore } from '@platform/storage';
import { flowAtom } from '../../base/flowAtom';
import { MAXIMUM_MODAL_VISIBILITY_COUNT } from './constants';

const key = 'TOTAVO_CREDIT_HEADS_UPS';
const shown = () => defaultStore().getNumber(key) ?? 0;

/** How often the agent was told what Totavo credits are. */
export const headsUps = {
  areEnough: () => shown() >= MAXIMUM_MODAL_VISIBILITY_COUNT,
  count: () => defaultStore().set(key, shown() + 1),
};

/** Whether the agent was told since the wizard was opened. */
export const isHeadsUpShownAtom = flowAtom(false);

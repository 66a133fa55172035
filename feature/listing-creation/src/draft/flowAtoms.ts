import { atom } from 'jotai';
import { flowAtom } from '../base/flowAtom';
import { Screen } from '../base/Screen';

/** The route on top of the wizard's stack. */
export const currentScreenAtom = flowAtom<string>('');

export const progressPanelVisibilityAtom = flowAtom(false);
/** True while the panel slides away. */
export const isProgressPanelHidingAtom = flowAtom(false);

const visitedScreensAtom = flowAtom<readonly string[]>([]);

/** The steps that the agent has reached. A listing that stands on the service went through all. */
export const getSetVisitedScreenAtom = atom(
  (get) => get(visitedScreensAtom),
  (get, set, routes: readonly string[], isSaveEnabled: boolean, statusCode?: string | null) => {
    const known = isSaveEnabled && statusCode ? Object.values(Screen) : [];
    set(visitedScreensAtom, [...new Set([...get(visitedScreensAtom), ...routes, ...known])]);
  },
);

import { succeededOr } from '@core/result';
import { agentAtom, ownedAtom } from '@core/usecase';
import { atom } from 'jotai';
import {
  type CoachmarkStep,
  EMPTY_CHART_DATA,
  OverviewCards,
  type OverviewCardType,
  type SelectedTabId,
  TAB_IDS,
} from '../constants';
import type { Feedback } from '../data/ListingPerformanceGateway';
import { visitAtom } from './configAtoms';
import { overviewResultAtom } from './resultAtoms';

export const selectedCardAtom = agentAtom<OverviewCardType>(OverviewCards.Impressions);

interface CoachmarkState {
  steps: readonly CoachmarkStep[];
  currentStepIndex: number;
  isCompleted: boolean;
}
export const coachmarkStateAtom = atom<CoachmarkState>({
  steps: [],
  currentStepIndex: 0,
  isCompleted: false,
});

// These begin anew whenever the insights open.

export const selectedTabIdAtom = ownedAtom<SelectedTabId>(visitAtom, TAB_IDS.STATISTICS);
export const chartDataAtom = ownedAtom(visitAtom, EMPTY_CHART_DATA);
export const showDateSelectorModalAtom = ownedAtom(visitAtom, false);
export const showFeedbackModalAtom = ownedAtom(visitAtom, false);
export const showOverviewExplainerModalAtom = ownedAtom(visitAtom, false);
export const breakdownTooltipVisibleAtom = ownedAtom(visitAtom, false);
/** What the agent has not sent yet. */
export const feedbackAtom = ownedAtom<Feedback>(visitAtom, { comment: '' });

/** The numbers that show, if there are any. */
export const lpiDataAtom = atom((get) => succeededOr(get(overviewResultAtom), null));

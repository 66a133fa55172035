import { makeAutoObservable } from 'mobx';

/** How far the agent is in the tour of coach marks. */
export class TooltipStore {
  currentStep = 0;
  maxSteps = 0;
  leadDisplayAttempts = 0;
  completedLeadTooltip = false;
  /** A coach mark was closed since the app was launched. */
  completedOnce = false;

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  clearSteps() {
    this.currentStep = 0;
  }

  clear() {
    this.currentStep = 0;
    this.maxSteps = 0;
    this.leadDisplayAttempts = 0;
    this.completedLeadTooltip = false;
  }
}

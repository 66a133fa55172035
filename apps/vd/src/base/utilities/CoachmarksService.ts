import { makeAutoObservable, observableRef } from 'mobx';
import { persistFields } from './persistFields';

/** One tour of coach marks. Whether the agent went through it outlives the app. */
export class CoachmarksService<Step = unknown> {
  steps: Step[] = [];
  currentStepIndex = 0;
  isCompleted = false;

  constructor(storageKey: string) {
    makeAutoObservable(this, { steps: observableRef, initialize: false });
    this.initialize(storageKey);
  }

  initialize(storageKey: string) {
    return persistFields(this, storageKey, ['isCompleted']);
  }

  get totalSteps() {
    return this.steps.length;
  }

  get current() {
    return this.steps.at(this.currentStepIndex);
  }

  start(steps: Step[]) {
    this.steps = steps;
    this.currentStepIndex = 0;
  }

  next() {
    return this.currentStepIndex++;
  }

  previous() {
    return this.currentStepIndex--;
  }

  reset() {
    this.start([]);
  }

  complete() {
    this.reset();
    this.isCompleted = true;
  }
}

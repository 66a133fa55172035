import { useAtom, useAtomValue, useStore } from 'jotai';
import { useCallback, useEffect, useMemo } from 'react';
import {
  COACHMARK_COMPLETED_KEY,
  COACHMARK_STEPS_CONFIG,
  LPI_ONBOARDING_SEEN_KEY,
} from '../constants';
import { coachmarkStateAtom, useUnifiedLPIConfig } from '../state';
import { unifiedLPIStorage } from '../unifiedLPIStorage';

/** Moves the tour on, or ends it for good. */
export function useCoachmarkActions() {
  const store = useStore();
  return useMemo(() => {
    const next = () =>
      store.set(coachmarkStateAtom, (state) => {
        const currentStepIndex = state.currentStepIndex + 1;
        return currentStepIndex < state.steps.length ? { ...state, currentStepIndex } : state;
      });
    const complete = () => {
      unifiedLPIStorage.set(COACHMARK_COMPLETED_KEY, true);
      store.set(coachmarkStateAtom, (state) => ({ ...state, isCompleted: true }));
    };
    return { next, complete };
  }, [store]);
}

/** The tour of the insights. It begins by itself for whoever has read the introduction. */
export function useCoachmarks() {
  const { locale } = useUnifiedLPIConfig();
  const [state, setState] = useAtom(coachmarkStateAtom);

  const start = useCallback(() => {
    const isCompleted = !!unifiedLPIStorage.getBoolean(COACHMARK_COMPLETED_KEY);
    const steps = COACHMARK_STEPS_CONFIG[locale] ?? [];
    setState((running) => {
      if (isCompleted) return { ...running, isCompleted };
      if (steps.length === 0) return { ...running, steps, currentStepIndex: 0 };
      const isRunning = !running.isCompleted && running.steps.length > 0;
      return isRunning ? running : { steps, currentStepIndex: 0, isCompleted };
    });
  }, [locale, setState]);

  useEffect(() => {
    if (unifiedLPIStorage.getBoolean(LPI_ONBOARDING_SEEN_KEY)) start();
  }, [start]);

  return { state, start, ...useCoachmarkActions() };
}

/** One step of the tour. The first has the number 1. */
export function useCoachmarkStep(step: number) {
  const { steps, currentStepIndex, isCompleted } = useAtomValue(coachmarkStateAtom);
  const isActiveStep = !isCompleted && steps.length > 0 && currentStepIndex + 1 === step;
  return {
    isActiveStep,
    currentStep: (isActiveStep && steps[currentStepIndex]) || null,
    currentStepIndex,
    totalSteps: steps.length,
  };
}

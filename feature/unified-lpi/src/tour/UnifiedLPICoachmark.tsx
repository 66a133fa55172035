import { type ReactNode, useRef } from 'react';
import { View } from 'react-native';
import { CoachmarkTooltip } from './CoachmarkTooltip';
import { useAnchorLayout } from './useAnchorLayout';
import { useCoachmarkActions, useCoachmarkStep } from './useCoachmarks';

interface Props {
  /** The first has the number 1. */
  step: number;
  /** Up for a tooltip beneath the element. */
  arrowDirection?: 'up' | 'down';
  children: ReactNode;
}

/** Points at its children when the tour comes to them. */
export function UnifiedLPICoachmark({ step, arrowDirection = 'up', children }: Props) {
  const anchor = useRef<View>(null);
  const { isActiveStep, currentStep, currentStepIndex, totalSteps } = useCoachmarkStep(step);
  const { next, complete } = useCoachmarkActions();
  const layout = useAnchorLayout(anchor, isActiveStep, arrowDirection === 'up' ? 'below' : 'above');
  const isLast = currentStepIndex === totalSteps - 1;

  return (
    <View ref={anchor} collapsable={false}>
      {children}
      {currentStep && layout && (
        <CoachmarkTooltip
          {...currentStep}
          layout={layout}
          arrowDirection={arrowDirection}
          currentStepIndex={currentStepIndex}
          totalSteps={totalSteps}
          onNext={isLast ? complete : next}
          onDismiss={complete}
        />
      )}
    </View>
  );
}

import { useLocalize } from '@vd/base/locale/useLocalize';
import type { TooltipProps } from '@vd/domain/coach-marks/Tooltip';
import { Tooltip } from '@vd/domain/coach-marks/Tooltip';
import { useStore } from '@vd/domain/useStore';
import { observer } from 'mobx-react-lite';

interface CoachmarkProps
  extends Pick<TooltipProps, 'children' | 'arrowDirection' | 'showInMiddle'> {
  /** Its place in the tour, counted from 1. */
  step: number;
}

/** Points at its children when it is their turn in the tour of the screen. */
export const Coachmark = observer(({ step, showInMiddle, ...tooltip }: CoachmarkProps) => {
  const { coachmarks } = useStore().listingPerformanceInsightsService;
  const { formatMessage } = useLocalize();
  const { current, currentStepIndex, totalSteps, isCompleted } = coachmarks;
  const mark = currentStepIndex + 1 === step ? current : undefined;

  return (
    <Tooltip
      {...tooltip}
      {...(mark && {
        steps: { currentStep: step, totalSteps },
        text: formatMessage({ id: mark.title }),
        actionText: formatMessage({ id: mark.actionText }),
      })}
      completed={!mark || isCompleted}
      showInMiddle={showInMiddle}
      customMeasurement={showInMiddle}
      closeOnClickOutside={false}
      onPressAction={() => (step === totalSteps ? coachmarks.complete() : coachmarks.next())}
      onDissmiss={() => coachmarks.complete()}
    />
  );
});
Coachmark.displayName = 'Coachmark';

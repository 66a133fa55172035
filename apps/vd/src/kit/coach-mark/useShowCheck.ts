import type { Measure } from '@tessel/popover';
import { Platform } from '@vd/shell/theme';
import { useEffect, useRef, useState } from 'react';
import { DeviceEventEmitter } from 'react-native';

/** So that a scroll is looked at once it has come to rest. */
const restTime = 100;
/** A target this close to the bottom of the screen leaves no room for its coach mark. */
const bottomMargin = 100;

const nowhere: Measure = { x: 0, y: 0, width: 0, height: 0 };

interface Conditions {
  isSuppressed: boolean;
  isTurn: boolean;
  /** Every change looks at the target anew, as the same one may carry the next hint. */
  currentStep: number;
}

/** Shows a coach mark when it is its turn and its target is on the screen, also after a scroll. */
export function useShowCheck({ isSuppressed, isTurn, currentStep }: Conditions) {
  const [isVisible, setVisible] = useState(false);
  const [target, setTarget] = useState({ ...nowhere, scrolledTo: 0 });
  const [shownAt, setShownAt] = useState(0);
  const scrolledTo = useRef(0);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new step looks at the target again
  useEffect(() => {
    let rest: ReturnType<typeof setTimeout>;
    const check = () => {
      clearTimeout(rest);
      rest = setTimeout(() => {
        const y = target.y + target.scrolledTo - scrolledTo.current;
        const isInView = y > 0 && y < Platform.deviceHeight - bottomMargin;
        if (isSuppressed || !isTurn || !target.width || !isInView) return;
        setShownAt(y);
        setVisible(true);
      }, restTime);
    };
    check();
    const scrolls = DeviceEventEmitter.addListener('globalScroll', (place: { y: number }) => {
      scrolledTo.current = place.y;
      check();
    });
    return () => {
      clearTimeout(rest);
      scrolls.remove();
    };
  }, [target, isSuppressed, isTurn, currentStep]);

  return {
    isVisible: isVisible && !isSuppressed,
    hide: () => setVisible(false),
    /** Where the target is now; what was measured stays as it is. */
    place: { ...target, y: shownAt },
    onMeasure: (measure: Measure) => setTarget({ ...measure, scrolledTo: scrolledTo.current }),
  };
}

import { useRef, useState } from 'react';
import type { View } from 'react-native';
import { useUnifiedLPIUIState } from '../state';

/** Where the trigger stands within the breakdown. */
export interface TooltipAnchor {
  pageX: number;
  pageY: number;
  width: number;
  height: number;
}

/** Opens a tooltip at its trigger, and closes it with the next touch. */
export function useAnchoredTooltip() {
  const { breakdownTooltipVisible, setBreakdownTooltipVisible } = useUnifiedLPIUIState();
  const container = useRef<View>(null);
  const trigger = useRef<View>(null);
  const [anchor, setAnchor] = useState<TooltipAnchor | null>(null);
  // The touch that closes the tooltip may be the beginning of a press on the trigger.
  const shouldSkipPress = useRef(false);

  const press = () => {
    if (breakdownTooltipVisible || shouldSkipPress.current) {
      shouldSkipPress.current = false;
      setBreakdownTooltipVisible(false);
      return;
    }
    if (!container.current) return;
    trigger.current?.measureLayout(container.current, (pageX, pageY, width, height) => {
      setAnchor({ pageX, pageY, width, height });
      setBreakdownTooltipVisible(true);
    });
  };

  return {
    anchor: breakdownTooltipVisible ? anchor : null,
    container: {
      ref: container,
      onTouchStart: () => {
        if (breakdownTooltipVisible) setBreakdownTooltipVisible(false);
      },
    },
    trigger: {
      ref: trigger,
      onTouchStart: () => {
        shouldSkipPress.current = breakdownTooltipVisible;
      },
      onPress: press,
    },
  };
}

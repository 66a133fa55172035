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
  // Others may have left it visible, as the breakdown of another metric.
  const isShown = breakdownTooltipVisible && !!anchor;
  // The touch that closes the tooltip may be the beginning of a press on the trigger.
  const shouldSkipPress = useRef(false);

  const press = () => {
    if (isShown || shouldSkipPress.current) {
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
    anchor: isShown ? anchor : null,
    container: {
      ref: container,
      onTouchStart: () => {
        if (isShown) setBreakdownTooltipVisible(false);
      },
    },
    trigger: {
      ref: trigger,
      onTouchStart: () => {
        shouldSkipPress.current = isShown;
      },
      onPress: press,
    },
  };
}

import { useValue } from '@vd/shell/hooks/useValue';
import { tooltipContext, type Tooltip as Value } from '@vd/shell/providers/contexts/tooltipContext';
import type { PropsWithChildren } from 'react';
import { Easing, useSharedValue, withTiming } from 'react-native-reanimated';
import { Layer } from '../Layer';
import { useShown } from '../useShown';
import type { Target } from './placeTooltip';
import { TooltipBubble } from './TooltipBubble';

const fade = { duration: 100, easing: Easing.ease };

/** Explains an element of a screen in a bubble above it, until the agent taps anywhere. */
export function Tooltip({ children }: PropsWithChildren) {
  const tooltip = useShown<{ text: string; target: Target }>();
  const progress = useSharedValue(0);
  const value = useValue<Value>({
    show: (anchor, text) =>
      anchor.current?.measure((x, _y, _width, _height, pageX, pageY) => {
        tooltip.show({ text, target: { x, pageX, pageY } });
        progress.value = withTiming(1, fade);
      }),
    close: () => {
      progress.value = withTiming(0, fade);
      tooltip.closeAfter(2 * fade.duration);
    },
  });

  return (
    <tooltipContext.Provider value={value}>
      {children}
      <Layer shown={tooltip}>
        {(content) => <TooltipBubble {...content} progress={progress} onPress={value.close} />}
      </Layer>
    </tooltipContext.Provider>
  );
}

import { lazyScreen } from '@core/navigation';
import { useValue } from '@vd/base/hooks/useValue';
import { tooltipContext, type Tooltip as Value } from '@vd/base/overlays/tooltipContext';
import type { ComponentType, PropsWithChildren } from 'react';
import { Layer } from '../Layer';
import { useShown } from '../useShown';
import type { Target } from './placeTooltip';
import type { TooltipBubbleProps } from './TooltipBubble';

interface Explanation {
  text: string;
  target: Target;
  isClosing?: boolean;
}

const TooltipBubble: ComponentType<TooltipBubbleProps> = lazyScreen(
  async () => (await import('./TooltipBubble')).TooltipBubble,
);

/** Explains an element of a screen in a bubble above it, until the agent taps anywhere. */
export function Tooltip({ children }: PropsWithChildren) {
  const tooltip = useShown<Explanation>();
  const value = useValue<Value>({
    show: (anchor, text) =>
      anchor.current?.measure((x, _y, _width, _height, pageX, pageY) =>
        tooltip.show({ text, target: { x, pageX, pageY } }),
      ),
    close: () => {
      if (tooltip.content) tooltip.show({ ...tooltip.content, isClosing: true }, 200);
    },
  });

  return (
    <tooltipContext.Provider value={value}>
      {children}
      <Layer shown={tooltip}>
        {(explanation) => <TooltipBubble {...explanation} onPress={value.close} />}
      </Layer>
    </tooltipContext.Provider>
  );
}

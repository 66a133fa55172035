import { useTessel } from '@tessel/theme';
import { Tip, type TipProps } from '@tessel/tip';
import { BOTTOM_TAB_HEIGHT } from '@vd/kit/BOTTOM_TAB_HEIGHT';
import type { TabLayout } from '@vd/kit/TabOptions';

export const TOOLTIP_WIDTH = 288;

export const centerOf = ({ startX, endX }: TabLayout) => startX + (endX - startX) / 2;

interface Props extends TipProps {
  /** Where the bubble begins, and where its pointer does, measured from there. */
  left: number;
  pointerLeft: number;
}

/** A tip above the tab bar, whose pointer stands above a tab. */
export const TabTooltip = ({ left, pointerLeft, ...tip }: Props) => (
  <Tip
    pointer="down"
    pointerStyle={{ alignSelf: 'flex-start', left: pointerLeft }}
    bubbleStyle={{ borderRadius: useTessel().spacing('x4') }}
    {...tip}
    style={{
      position: 'absolute',
      zIndex: 1000,
      bottom: BOTTOM_TAB_HEIGHT - 10,
      left,
      width: TOOLTIP_WIDTH,
    }}
  />
);

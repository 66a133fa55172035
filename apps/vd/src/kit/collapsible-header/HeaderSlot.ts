import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { Easing, makeMutable, withTiming } from 'react-native-reanimated';

/** How the headers of the main tabs come and go. */
export const tabsTransition = { duration: 200, easing: Easing.inOut(Easing.ease) };

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

/** The header of one list: it goes while the agent scrolls down, and comes back on the way up. */
export class HeaderSlot {
  isVisible = true;
  /** 1 when the header is shown, 0 when it is hidden. */
  readonly animation = makeMutable(1);
  /** Where the finger last left the list. */
  private offsetY = 0;

  constructor(private readonly onChange: () => void) {}

  /** Without an animation. */
  setVisible(isVisible: boolean) {
    if (isVisible === this.isVisible) return;
    this.isVisible = isVisible;
    this.onChange();
  }

  animate(target: 0 | 1 = 0) {
    this.setVisible(target === 1);
    this.animation.value = withTiming(target, tabsTransition);
  }

  readonly onScroll = ({ nativeEvent }: ScrollEvent) => {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    const { y } = contentOffset;
    if (y === 0 || y >= contentSize.height - layoutMeasurement.height) return;
    const isGoingDown = y >= this.offsetY;
    if (isGoingDown === this.isVisible) this.animate(isGoingDown ? 0 : 1);
  };

  readonly onScrollEndDrag = ({ nativeEvent }: ScrollEvent) => {
    this.offsetY = Math.max(0, nativeEvent.contentOffset.y);
  };
}

import { makeMutable, type SharedValue } from 'react-native-reanimated';
import { HeaderSlot } from './HeaderSlot';

/** 1 is that of My Listings. */
export type HeaderIndex = 0 | 1 | 2 | 3;

export interface CollapsibleHeader {
  tabsPosition: SharedValue<number>;
  onScroll(index: HeaderIndex): HeaderSlot['onScroll'];
  isVisible(index: HeaderIndex): boolean;
  /** Without an animation. */
  setVisible(index: HeaderIndex, isVisible: boolean): void;
  onScrollEndDrag(index: HeaderIndex): HeaderSlot['onScrollEndDrag'];
  /** 1 when the header is shown, 0 when it is hidden. */
  animation(index: HeaderIndex): SharedValue<number>;
  animate(index: HeaderIndex, target?: 0 | 1): void;
  headerHeight: number;
  setHeaderHeight(height: number): void;
  labelHeight: number;
  setLabelHeight(height: number): void;
}

/** The headers, and who draws anew when one comes or goes. */
export class CollapsibleHeaders {
  private readonly listeners = new Set<() => void>();
  private readonly slots = [this.slot(), this.slot(), this.slot(), this.slot()] as const;

  private header: CollapsibleHeader = {
    tabsPosition: makeMutable(0),
    onScroll: (index) => this.slots[index].onScroll,
    isVisible: (index) => this.slots[index].isVisible,
    setVisible: (index, isVisible) => this.slots[index].setVisible(isVisible),
    onScrollEndDrag: (index) => this.slots[index].onScrollEndDrag,
    animation: (index) => this.slots[index].animation,
    animate: (index, target) => this.slots[index].animate(target),
    headerHeight: 0,
    setHeaderHeight: (height) => this.keepHeight('headerHeight', height),
    labelHeight: 0,
    setLabelHeight: (height) => this.keepHeight('labelHeight', height),
  };

  readonly get = () => this.header;

  readonly subscribe = (listener: () => void) => {
    this.listeners.add(listener);
    return () => {
      this.listeners.delete(listener);
    };
  };

  private slot() {
    return new HeaderSlot(() => this.change({ ...this.header }));
  }

  private keepHeight(name: 'headerHeight' | 'labelHeight', height: number) {
    if (height !== this.header[name]) this.change({ ...this.header, [name]: height });
  }

  private change(header: CollapsibleHeader) {
    this.header = header;
    for (const listener of this.listeners) listener();
  }
}

import type { ReactNode, Ref } from 'react';
import type { ViewProps } from 'react-native';
import PagerView from 'react-native-pager-view';

export interface PagerHandle {
  setPage(page: number): void;
  setPageWithoutAnimation(page: number): void;
}

export interface PagerProps extends Pick<ViewProps, 'style' | 'testID'> {
  ref?: Ref<PagerHandle>;
  initialPage?: number;
  /** Whether the agent may swipe. */
  scrollEnabled?: boolean;
  /** When another page has come to rest. */
  onPageSelected?: (page: number) => void;
  /** One view for each page. */
  children: ReactNode;
}

/** Pages side by side, one at a time. */
export const Pager = ({ ref, onPageSelected, ...props }: PagerProps) => (
  <PagerView
    {...props}
    ref={ref as Ref<PagerView>}
    onPageSelected={({ nativeEvent }) => onPageSelected?.(nativeEvent.position)}
  />
);

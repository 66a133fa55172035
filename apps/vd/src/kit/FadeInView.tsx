import type { ViewProps } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';

export interface FadeInViewProps extends ViewProps {
  /** In milliseconds. */
  duration: number;
  /** It takes as long to go as to come. */
  fadesOut?: boolean;
}

/** A view that comes into sight when it is mounted. */
export const FadeInView = ({ duration, fadesOut, ...view }: FadeInViewProps) => (
  <Animated.View
    entering={FadeIn.duration(duration)}
    exiting={fadesOut ? FadeOut.duration(duration) : undefined}
    {...view}
  />
);

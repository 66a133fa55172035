import LottieView, { type AnimationObject } from 'lottie-react-native';
import type { Ref } from 'react';
import type { ViewProps } from 'react-native';

export interface AnimationHandle {
  /** The whole animation, or a range of its frames. */
  play(firstFrame?: number, lastFrame?: number): void;
  pause(): void;
  /** Back to the first frame. */
  reset(): void;
}

export interface AnimationProps extends Pick<ViewProps, 'style' | 'testID'> {
  ref?: Ref<AnimationHandle>;
  /** A document in the Lottie format. */
  source: AnimationObject;
  autoPlay?: boolean;
  loop?: boolean;
  resizeMode?: 'cover' | 'contain';
  onAnimationFinish?: () => void;
}

/** Plays a drawn animation. */
export const Animation = ({ ref, ...props }: AnimationProps) => (
  <LottieView {...props} ref={ref as Ref<LottieView>} />
);

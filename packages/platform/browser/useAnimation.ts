import { useLayoutEffect, useRef } from 'react';
import type { View } from 'react-native';

type Frames = PropertyIndexedKeyframes;

/**
 * Animates a view from when it is mounted, in a browser alone: it does so by itself, and what shows
 * early needs no animation library there. Frames and timing are those of the first render.
 */
export function useAnimation(frames: Frames, timing: number | KeyframeAnimationOptions) {
  const ref = useRef<View>(null);
  const first = useRef({ frames, timing });
  useLayoutEffect(() => {
    const { frames, timing } = first.current;
    if (!(ref.current instanceof HTMLElement)) return;
    // One without an end would otherwise go on after its view has gone.
    const animation = ref.current.animate(frames, timing);
    return () => animation.cancel();
  }, []);
  return ref;
}

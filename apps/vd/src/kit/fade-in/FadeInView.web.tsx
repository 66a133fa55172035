import { useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';
import type { FadeInViewProps } from './FadeInView';

/** A browser fades by itself, so that the overlays of the start bring no animation library along. */
export function FadeInView({ duration, fadesOut: _, ...view }: FadeInViewProps) {
  const ref = useRef<View>(null);
  useLayoutEffect(() => {
    if (ref.current instanceof HTMLElement) ref.current.animate({ opacity: [0, 1] }, duration);
  }, [duration]);
  return <View ref={ref} {...view} />;
}

import { useIsInSight } from '@platform/modal/useIsInSight';
import { observable, runInAction } from 'mobx';
import { useCallback, useEffect, useRef, useState } from 'react';
import { Dimensions, type LayoutChangeEvent, type View } from 'react-native';

/** How high what messages must not cover reaches from the end of the screen, by who asked for it. */
const floors = observable.map<object, number>();

/** How far from the end of the screen messages begin at the least. `own`: who asks, and has asked for room, too. */
export const getNoticeFloor = (own?: object) =>
  Math.max(0, ...[...floors].map(([owner, height]) => (owner === own ? 0 : height)));

const gap = 8;

/** Keeps messages above what reaches so high from the end of the screen. Returns how to end that. */
export function keepNoticesAbove(height: number, owner = {}) {
  runInAction(() => floors.set(owner, height + gap));
  return () => void runInAction(() => floors.delete(owner));
}

/**
 * For what lies at the foot of a screen, as its buttons do: what this returns keeps messages from covering it
 * while the screen is open.
 */
export function useNoticesAbove() {
  const ref = useRef<View>(null);
  const [height, setHeight] = useState(0);
  const isOpen = useIsInSight();
  const onLayout = useCallback(() => {
    ref.current?.measureInWindow((_, top) => setHeight(Dimensions.get('window').height - top));
  }, []);
  // It may have been on its way while it was laid out.
  useEffect(() => void (isOpen && onLayout()), [isOpen, onLayout]);
  useEffect(() => (isOpen && height > 0 ? keepNoticesAbove(height) : undefined), [isOpen, height]);
  return { ref, onLayout };
}

/** For a message that lies so far above the end of the screen: the others stand on top of it. */
export function useNoticesOnTop(bottom: number) {
  const [height, setHeight] = useState(0);
  useEffect(() => keepNoticesAbove(bottom + height), [bottom, height]);
  return {
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => setHeight(nativeEvent.layout.height),
  };
}

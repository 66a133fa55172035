import { useFocusEffect } from '@react-navigation/native';
import { observable, runInAction } from 'mobx';
import { useCallback, useEffect, useRef, useState } from 'react';
import { Dimensions, type LayoutChangeEvent, type View } from 'react-native';

/** How high what messages must not cover reaches from the end of the screen, by who asked for it. */
const floors = observable.map<object, number>();

/** How far from the end of the screen messages begin at the least. */
export const getNoticeFloor = () => Math.max(0, ...floors.values());

const gap = 8;

/** Keeps messages above what reaches so high from the end of the screen. Returns how to end that. */
export function keepNoticesAbove(height: number, owner = {}) {
  runInAction(() => floors.set(owner, height + gap));
  return () => void runInAction(() => floors.delete(owner));
}

/** For buttons that lie above the foot of a screen: what it returns keeps messages from covering them. */
export function useNoticesAbove() {
  const ref = useRef<View>(null);
  /** A screen that another one covers is laid out, too, as when the keyboard comes. */
  const isOpen = useRef(false);
  const onLayout = useCallback(() => {
    ref.current?.measureInWindow((_, top) => {
      if (isOpen.current) keepNoticesAbove(Dimensions.get('window').height - top, ref);
    });
  }, []);
  useFocusEffect(
    useCallback(() => {
      isOpen.current = true;
      onLayout();
      return () => {
        isOpen.current = false;
        runInAction(() => floors.delete(ref));
      };
    }, [onLayout]),
  );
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

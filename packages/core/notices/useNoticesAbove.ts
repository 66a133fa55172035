import { useFocusEffect } from '@react-navigation/native';
import { observable, runInAction } from 'mobx';
import { useCallback, useRef } from 'react';
import { Dimensions, type View } from 'react-native';

/** How far from the end of the screen messages begin at the least. */
export const noticeFloor = observable.box(0);
const raise = (height: number) => runInAction(() => noticeFloor.set(height));

const gap = 8;

/** For buttons that lie above the foot of a screen: what it returns keeps messages from covering them. */
export function useNoticesAbove() {
  const ref = useRef<View>(null);
  const onLayout = useCallback(() => {
    ref.current?.measureInWindow((_, top) => raise(Dimensions.get('window').height - top + gap));
  }, []);
  useFocusEffect(
    useCallback(() => {
      onLayout();
      return () => raise(0);
    }, [onLayout]),
  );
  return { ref, onLayout };
}

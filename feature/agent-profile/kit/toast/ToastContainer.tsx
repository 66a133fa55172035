import { MESSAGES } from '@core/notices';
import { useNoticesOnTop } from '@core/notices/useNoticesAbove';
import { Gateway } from '@core/sheets/Gateway';
import { announce } from '@platform/screen-reader/announce';
import { Alert } from '@tessel/alert';
import { useAtomValue, useSetAtom } from 'jotai';
import { type PropsWithChildren, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import {
  clearToastsAtom,
  displayedToastAtom,
  isTransitioningAtom,
  removeToastAtom,
  type Toast,
  transitionCompleteAtom,
} from './toastAtoms';

/** Where the feature's toasts show: over its screens, and over their sheets. */
export function ToastContainer() {
  const toast = useAtomValue(displayedToastAtom);
  const isTransitioning = useAtomValue(isTransitioningAtom);
  const completeTransition = useSetAtom(transitionCompleteAtom);
  const clear = useSetAtom(clearToastsAtom);
  // What was not read when the agent leaves the feature is out of date when they come back.
  useEffect(() => clear, [clear]);
  if (!toast) return null;

  return (
    <Gateway into={MESSAGES}>
      <Place>
        <ToastItem
          key={toast.id}
          toast={toast}
          shouldDismiss={isTransitioning}
          onDismissComplete={isTransitioning ? completeTransition : undefined}
        />
      </Place>
    </Gateway>
  );
}

const bottom = 30;

const Place = ({ children }: PropsWithChildren) => (
  <View {...useNoticesOnTop(bottom)} style={styles.place}>
    {children}
  </View>
);

const styles = StyleSheet.create({
  place: { position: 'absolute', right: 16, bottom, left: 16, pointerEvents: 'box-none' },
});

interface ToastItemProps {
  toast: Toast;
  /** Another toast waits for the place. */
  shouldDismiss: boolean;
  /** Told in place of the store when the toast has left. */
  onDismissComplete?: () => void;
}

const distance = 100;
const entry = { stiffness: 321, damping: 31, mass: 1 };
const exit = { duration: 200 };

function ToastItem({ toast, shouldDismiss, onDismissComplete }: ToastItemProps) {
  const { id, type, title, message, duration, autoDismiss = true } = toast;
  const [isOver, setOver] = useState(false);
  const isLeaving = isOver || shouldDismiss;
  const remove = useSetAtom(removeToastAtom);
  const offset = useSharedValue(distance);
  const opacity = useSharedValue(0);

  const end = useEffectEvent(() => (onDismissComplete ? onDismissComplete() : remove(id)));
  useEffect(() => {
    if (isLeaving) {
      offset.value = withTiming(distance, exit);
      opacity.value = withTiming(0, exit, (isDone) => {
        if (isDone) scheduleOnRN(end);
      });
    } else {
      offset.value = withSpring(0, entry);
      opacity.value = withTiming(1, { duration: 250 });
    }
  }, [isLeaving, offset, opacity]);

  useEffect(() => announce(title, message), [title, message]);

  useEffect(() => {
    if (!autoDismiss || duration <= 0) return;
    const timer = setTimeout(() => setOver(true), duration);
    return () => clearTimeout(timer);
  }, [autoDismiss, duration]);

  const style = useAnimatedStyle(() => ({
    opacity: opacity.value,
    transform: [{ translateY: offset.value }],
  }));

  return (
    <Animated.View style={style}>
      <Alert color={type}>
        <Alert.Icon />
        <Alert.Layout>
          <Alert.Layout.Title>{title}</Alert.Layout.Title>
          {!!message && <Alert.Layout.BodyText>{message}</Alert.Layout.BodyText>}
        </Alert.Layout>
        {!autoDismiss && <Alert.CloseButton onPress={() => setOver(true)} />}
      </Alert>
    </Animated.View>
  );
}

import { useAtomValue, useSetAtom } from 'jotai';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { ToastItem } from './ToastItem';
import {
  clearToastsAtom,
  displayedToastAtom,
  isTransitioningAtom,
  transitionCompleteAtom,
} from './toastAtoms';

/** Where the feature's toasts show. */
export function ToastContainer() {
  const toast = useAtomValue(displayedToastAtom);
  const isTransitioning = useAtomValue(isTransitioningAtom);
  const completeTransition = useSetAtom(transitionCompleteAtom);
  const clear = useSetAtom(clearToastsAtom);
  // What was not read when the agent leaves the feature is out of date when they come back.
  useEffect(() => clear, [clear]);
  if (!toast) return null;

  return (
    <View style={styles.place}>
      <ToastItem
        key={toast.id}
        toast={toast}
        shouldDismiss={isTransitioning}
        onDismissComplete={isTransitioning ? completeTransition : undefined}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', right: 16, bottom: 30, left: 16, pointerEvents: 'box-none' },
});

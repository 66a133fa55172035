import { useAtomValue, useSetAtom } from 'jotai';
import { StyleSheet, View } from 'react-native';
import { ToastItem } from './ToastItem';
import { displayedToastAtom, isTransitioningAtom, transitionCompleteAtom } from './toastAtoms';

/** Where the feature's toasts show. */
export function ToastContainer() {
  const toast = useAtomValue(displayedToastAtom);
  const isTransitioning = useAtomValue(isTransitioningAtom);
  const completeTransition = useSetAtom(transitionCompleteAtom);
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

import { Colors } from '@orl/base/theme/Colors';
import { OverlayModal } from '@tessel/popover/OverlayModal';
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

interface Props extends PropsWithChildren {
  /** What it is about. */
  'aria-label': string;
  onClose: () => void;
}

/** A card in the middle of the dimmed screen. */
export const PromptModal = ({ onClose, children, ...modal }: Props) => (
  <OverlayModal {...modal} visible onRequestClose={onClose} backdropStyle={styles.backdrop}>
    <View style={styles.place}>
      <View style={styles.card}>{children}</View>
    </View>
  </OverlayModal>
);

const styles = StyleSheet.create({
  backdrop: { backgroundColor: Colors.statusBarOverlay },
  place: { flex: 1, justifyContent: 'center', paddingHorizontal: 16, pointerEvents: 'box-none' },
  card: { borderRadius: 16, overflow: 'hidden', backgroundColor: Colors.white },
});

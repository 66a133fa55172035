import { type Measure, OverlayModal } from '@tessel/popover';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** To the edges of the window. */
const MARGIN = 16;

type BeneathFieldProps = {
  isVisible: boolean;
  /** Where the field stands. */
  field: Measure;
  onDismiss: () => void;
  children: ReactNode;
};

/** Stands over the page, right beneath a field, or as much higher as it takes to be seen whole. */
export const BeneathField = ({ isVisible, field, onDismiss, children }: BeneathFieldProps) => (
  <OverlayModal visible={isVisible} onRequestClose={onDismiss} onDismissable={onDismiss}>
    <View style={styles.window}>
      <View style={[styles.distance, { flexBasis: field.y + field.height }]} />
      <View style={styles.row}>
        <View style={[styles.distance, { flexBasis: field.x }]} />
        {children}
      </View>
    </View>
  </OverlayModal>
);

const styles = StyleSheet.create({
  window: {
    ...StyleSheet.absoluteFill,
    paddingRight: MARGIN,
    paddingBottom: MARGIN,
    pointerEvents: 'box-none',
  },
  // A press there is one beside the content, and closes it.
  distance: { flexShrink: 1, pointerEvents: 'none' },
  row: { flexDirection: 'row', pointerEvents: 'box-none' },
});

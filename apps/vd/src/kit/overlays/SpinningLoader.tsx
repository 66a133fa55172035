import { Modal } from '@platform/modal';
import { Spinner, type SpinnerProps } from '@tessel/spinner';
import { type ModalProps, StyleSheet, View } from 'react-native';

interface Props extends Omit<ModalProps, 'visible'> {
  isVisible: boolean;
  spinnerColor?: SpinnerProps['color'];
}

/** Covers the whole screen while an operation must not be disturbed. */
export const SpinningLoader = ({ isVisible, spinnerColor = 'light', ...modal }: Props) => (
  <Modal visible={isVisible} transparent statusBarTranslucent animationType="fade" {...modal}>
    <View style={styles.backdrop}>
      <View aria-hidden>
        <Spinner color={spinnerColor} />
      </View>
    </View>
  </Modal>
);

const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
});

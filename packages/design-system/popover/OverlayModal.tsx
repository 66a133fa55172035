import { Modal } from '@platform/modal';
import { useLabels } from '@tessel/labels';
import {
  type ModalProps,
  Pressable,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';

type OverlayModalProps = ModalProps & {
  /** A press on the backdrop. */
  onDismissable?: () => void;
  backdropStyle?: StyleProp<ViewStyle>;
};

/** A window of its own above the screen, with a backdrop beneath its content. */
export const OverlayModal = ({
  children,
  onDismissable,
  backdropStyle,
  ...modal
}: OverlayModalProps) => (
  <Modal transparent statusBarTranslucent navigationBarTranslucent animationType="fade" {...modal}>
    <Pressable
      testID="popover-backdrop"
      accessible={Boolean(onDismissable)}
      role="button"
      aria-label={useLabels().dismiss}
      onPress={onDismissable}
      // It has the focus at first, and fills the window.
      style={[StyleSheet.absoluteFill, { outlineWidth: 0 }, backdropStyle]}
    />
    {children}
  </Modal>
);

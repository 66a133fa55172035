import { BottomModalWrapper } from '@core/sheets';
import { Modal } from '@tessel/modal';
import { useTessel } from '@tessel/theme';
import { Platform } from '@vd/shell/theme';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BlockList, type BlockListProps } from './BlockList';

interface BlockModalProps extends BlockListProps {
  title?: string;
  isVisible: boolean;
  onClose: () => void;
  /** The sheet has closed, however that came about. */
  onDismiss: () => void;
}

/** A sheet from which one part of an address is picked. */
export function BlockModal({ title, isVisible, onClose, onDismiss, ...list }: BlockModalProps) {
  const { spacing } = useTessel();
  const { bottom } = useSafeAreaInsets();
  return (
    <BottomModalWrapper
      isVisible={isVisible}
      onBackButtonPress={onClose}
      onDismiss={onDismiss}
      enablePanDownToClose={false}
      enableContentPanningGesture={false}
      keyboardBehavior="interactive"
      keyboardBlurBehavior="restore"
      contentStyle={{ paddingBottom: bottom + (Platform.platform === 'ios' ? 0 : spacing('x4')) }}
    >
      <Modal useModal={false}>
        <Modal.Header>
          <Modal.Header.Title>{title}</Modal.Header.Title>
          <Modal.Header.Button onPress={onClose} />
        </Modal.Header>
        <Modal.Body>
          <BlockList {...list} />
        </Modal.Body>
      </Modal>
    </BottomModalWrapper>
  );
}

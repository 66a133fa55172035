import { useTessel } from '@tessel/theme';
import { BottomModalView } from '@vd/kit/bottom-modal';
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
    <BottomModalView
      title={title}
      isVisible={isVisible}
      onClosePress={onClose}
      onBackButtonPress={onClose}
      onDismiss={onDismiss}
      enablePanDownToClose={false}
      enableContentPanningGesture={false}
      contentStyle={{
        paddingHorizontal: 0,
        paddingBottom: bottom + (Platform.platform === 'ios' ? 0 : spacing('x4')),
      }}
    >
      <BlockList {...list} />
    </BottomModalView>
  );
}

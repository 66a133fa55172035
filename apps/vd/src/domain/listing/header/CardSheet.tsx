import { BottomModalWrapper } from '@core/sheets';
import { Modal } from '@tessel/modal';
import { useTessel } from '@tessel/theme';
import { injectViewId } from '@vd/kit/injectViewId';
import { ON_START_SHOULD_SET_RESPONDER_FOR_TOOLBAR } from '@vd/kit/overlays/bottom-sheet/ON_START_SHOULD_SET_RESPONDER_FOR_TOOLBAR';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

interface CardSheetProps {
  title: string;
  isVisible: boolean;
  onClosePress: () => void;
  /** The sheet has gone, however it was closed. */
  onDismiss: () => void;
  children: ReactNode;
}

/** Opens over the list for one card. A tap anywhere on its header closes it. */
export function CardSheet({ title, isVisible, onClosePress, onDismiss, children }: CardSheetProps) {
  const { spacing } = useTessel();
  const { bottom } = useSafeAreaInsets();
  return (
    <BottomModalWrapper
      isVisible={isVisible}
      keyboardBehavior="interactive"
      keyboardBlurBehavior="restore"
      onDismiss={onDismiss}
      onBackButtonPress={onClosePress}
      contentStyle={{ paddingHorizontal: spacing('x3'), paddingBottom: bottom + spacing('x3') }}
    >
      <Modal useModal={false}>
        <View
          onStartShouldSetResponder={ON_START_SHOULD_SET_RESPONDER_FOR_TOOLBAR}
          onResponderRelease={onClosePress}
        >
          <Modal.Header>
            <Modal.Header.Title numberOfLines={1}>{title}</Modal.Header.Title>
            <Modal.Header.Button
              onPress={onClosePress}
              {...injectViewId('bottom-sheet-close-button')}
            />
          </Modal.Header>
        </View>
        <Modal.Body style={{ gap: spacing('x2') }}>{children}</Modal.Body>
      </Modal>
    </BottomModalWrapper>
  );
}

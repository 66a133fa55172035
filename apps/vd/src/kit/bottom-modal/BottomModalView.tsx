import { BottomModalWrapper, type BottomModalWrapperProps, SheetScrollView } from '@core/sheets';
import { Modal } from '@tessel/modal';
import { useTessel } from '@tessel/theme';
import { injectViewId } from '@vd/kit/test-ids';
import { useLocalize } from '@vd/shell/locale';
import type { ReactNode } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

export interface BottomModalViewProps extends BottomModalWrapperProps {
  id?: string;
  title?: string;
  onClosePress?: () => void;
  /** Lies beneath the card, wherever it places itself. */
  customAbsoluteOverlay?: ReactNode;
}

/**
 * A sheet with a title, a cross to close it, and a body. A body that holds a list, which scrolls by
 * itself, is one that a finger does not drag.
 */
export function BottomModalView({
  id,
  title,
  onClosePress,
  customAbsoluteOverlay,
  contentStyle,
  enableContentPanningGesture = true,
  children,
  ...sheet
}: BottomModalViewProps) {
  const { spacing } = useTessel();
  const { bottom } = useSafeAreaInsets();
  const { formatMessage } = useLocalize();
  return (
    <BottomModalWrapper
      keyboardBehavior="interactive"
      keyboardBlurBehavior="restore"
      enableContentPanningGesture={enableContentPanningGesture}
      contentStyle={[
        { paddingHorizontal: spacing('x3'), paddingBottom: bottom + spacing('x3') },
        contentStyle,
      ]}
      {...sheet}
    >
      {customAbsoluteOverlay}
      <Modal useModal={false}>
        <Modal.Header>
          <Modal.Header.Title {...injectViewId(id && `${id}-title`)}>{title}</Modal.Header.Title>
          <Modal.Header.Button
            aria-label={formatMessage({ id: 'kit.close' })}
            onPress={onClosePress}
          />
        </Modal.Header>
        {enableContentPanningGesture ? (
          <Modal.Body style={{ padding: 0 }}>
            <SheetScrollView contentContainerStyle={{ padding: spacing('x4') }}>
              {children}
            </SheetScrollView>
          </Modal.Body>
        ) : (
          <Modal.Body>{children}</Modal.Body>
        )}
      </Modal>
    </BottomModalWrapper>
  );
}

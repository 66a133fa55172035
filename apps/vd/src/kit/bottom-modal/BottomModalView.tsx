import { Modal } from '@tessel/modal';
import { useTessel } from '@tessel/theme';
import { injectViewId } from '@vd/kit/test-ids';
import { useLocalize } from '@vd/shell/locale';
import type { ReactNode } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BottomModalWrapper, type BottomModalWrapperProps } from './BottomModalWrapper';

export interface BottomModalViewProps extends BottomModalWrapperProps {
  id?: string;
  title?: string;
  onClosePress?: () => void;
  /** Lies beneath the card, wherever it places itself. */
  customAbsoluteOverlay?: ReactNode;
}

/** A sheet with a title, a cross to close it, and a body. */
export function BottomModalView({
  id,
  title,
  onClosePress,
  customAbsoluteOverlay,
  contentStyle,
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
        <Modal.Body>{children}</Modal.Body>
      </Modal>
    </BottomModalWrapper>
  );
}

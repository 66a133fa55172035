import { BottomModalWrapper, type BottomModalWrapperProps, SheetScrollView } from '@core/sheets';
import { Modal } from '@tessel/modal';
import { useTessel } from '@tessel/theme';
import type { ReactNode } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

interface Props extends BottomModalWrapperProps {
  title: string;
  /** The test id of the title begins with it. */
  id?: string;
  /** The cross closes nothing by itself: the owner hides the sheet. */
  onClosePress: () => void;
  customAbsoluteOverlay?: ReactNode;
}

/** A card with a title that slides up over the screen. */
export function BottomModalView({
  id,
  title,
  onClosePress,
  contentStyle,
  customAbsoluteOverlay,
  children,
  ...sheet
}: Props) {
  const { spacing } = useTessel();
  const { bottom } = useSafeAreaInsets();
  return (
    <BottomModalWrapper
      keyboardBehavior="interactive"
      keyboardBlurBehavior="restore"
      contentStyle={[
        { paddingHorizontal: spacing('x3'), paddingBottom: bottom + spacing('x4') },
        contentStyle,
      ]}
      {...sheet}
    >
      {customAbsoluteOverlay}
      <Modal useModal={false}>
        <Modal.Header>
          <Modal.Header.Title testID={id && `${id}-title`}>{title}</Modal.Header.Title>
          <Modal.Header.Button onPress={onClosePress} />
        </Modal.Header>
        <Modal.Body style={{ padding: 0 }}>
          <SheetScrollView contentContainerStyle={{ padding: spacing('x4') }}>
            {children}
          </SheetScrollView>
        </Modal.Body>
      </Modal>
    </BottomModalWrapper>
  );
}

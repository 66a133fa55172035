import { BottomModalWrapper } from '@core/sheets';
import { Modal } from '@tessel/modal';
import { useTessel } from '@tessel/theme';
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

export interface TesselBottomModalWrapperProps {
  isVisible: boolean;
  /** The agent closes the sheet, in whichever way. Its owner is to hide it. */
  onClosePress: () => void;
  title?: string;
  /** The test ids of the title and the close button begin with it. */
  id?: string;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A card that slides up over the screen. */
export function TesselBottomModalWrapper({
  isVisible,
  onClosePress,
  title,
  id,
  style,
  children,
}: TesselBottomModalWrapperProps) {
  const { spacing } = useTessel();
  const { bottom } = useSafeAreaInsets();
  const testID = (part: string) => id && `${id}-${part}`;

  return (
    <BottomModalWrapper
      isVisible={isVisible}
      // Also told when the owner has hidden the sheet, who knows it already.
      onDismiss={() => isVisible && onClosePress()}
      enableContentPanningGesture={false}
      keyboardBlurBehavior="restore"
      contentStyle={{ paddingHorizontal: spacing('x3'), paddingBottom: bottom }}
    >
      <Modal useModal={false} style={style}>
        {title && (
          <Modal.Header>
            <Modal.Header.Title testID={testID('title')}>{title}</Modal.Header.Title>
            <Modal.Header.Button testID={testID('button')} onPress={onClosePress} />
          </Modal.Header>
        )}
        <Modal.Body>{children}</Modal.Body>
      </Modal>
    </BottomModalWrapper>
  );
}

import { Modal } from '@tessel/modal';
import { useTessel, withStaticProperties } from '@tessel/theme';
import type { ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BottomShelf } from './BottomShelf';
import { useKeyboardPadding } from './useKeyboardPadding';

export interface TesselCompactModalProps {
  isVisible: boolean;
  headline: string;
  headlineStyle?: StyleProp<TextStyle>;
  /** The cross, the page behind the modal, or the back button of the phone. */
  onClose: () => void;
  dataAutomationId?: string;
  children?: ReactNode;
}

const testIdOf = (id?: string) => id && `test-${id}`;

function CompactModal({
  isVisible,
  headline,
  headlineStyle,
  onClose,
  dataAutomationId,
  children,
}: TesselCompactModalProps) {
  const { spacing } = useTessel();
  const { bottom } = useSafeAreaInsets();
  const paddingBottom = useKeyboardPadding(isVisible) || Math.max(bottom, spacing('x3'));
  return (
    <Modal
      isVisible={isVisible}
      onDismiss={onClose}
      contentStyle={{ paddingBottom }}
      testID={testIdOf(dataAutomationId)}
    >
      <Modal.Header>
        <Modal.Header.Title style={headlineStyle}>{headline}</Modal.Header.Title>
        <Modal.Header.Button onPress={onClose} />
      </Modal.Header>
      {children}
    </Modal>
  );
}
CompactModal.displayName = 'TesselCompactModal';

const TesselCompactModalBody = ({
  children,
  style,
  dataAutomationId,
}: {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  dataAutomationId?: string;
}) => (
  <Modal.Body style={[{ paddingBottom: 16 }, style]} testID={testIdOf(dataAutomationId)}>
    {children}
  </Modal.Body>
);

/** A dialog that rises from the bottom and stays above the keyboard. Its caller shows and hides it. */
export const TesselCompactModal = withStaticProperties(CompactModal, {
  Body: TesselCompactModalBody,
  Footer: BottomShelf,
});

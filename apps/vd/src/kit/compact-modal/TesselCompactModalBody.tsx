import { Modal } from '@tessel/modal';
import { injectViewId } from '@vd/kit/test-ids';
import type { PropsWithChildren } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

interface Props extends PropsWithChildren {
  style?: StyleProp<ViewStyle>;
  dataAutomationId?: string;
}

export const TesselCompactModalBody = ({ style, dataAutomationId, children }: Props) => (
  <Modal.Body style={[{ paddingBottom: 16 }, style]} {...injectViewId(dataAutomationId)}>
    {children}
  </Modal.Body>
);
TesselCompactModalBody.displayName = 'TesselCompactModal.Body';

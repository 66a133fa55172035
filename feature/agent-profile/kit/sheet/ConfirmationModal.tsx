import { usePressPause } from '@platform/presses/usePressPause';
import { Button } from '@tessel/button';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { StyleSheet, View } from 'react-native';
import { useAgentsTranslation } from '../../useAgentsTranslation';
import { TesselBottomModalWrapper } from './TesselBottomModalWrapper';

interface Props {
  isVisible: boolean;
  title: string;
  description: string;
  confirmButtonText: string;
  cancelButtonText?: string;
  isLoading?: boolean;
  onClose: () => void;
  onConfirm: () => void;
}

/** Asks the agent before something is done that cannot be undone. */
export function ConfirmationModal({
  isVisible,
  title,
  description,
  confirmButtonText,
  cancelButtonText,
  isLoading = false,
  onClose,
  onConfirm,
}: Props) {
  usePressPause(isVisible);
  const translate = useAgentsTranslation();
  const { spacing } = useTessel();
  return (
    <TesselBottomModalWrapper
      id="confirmation-modal"
      title={title}
      isVisible={isVisible}
      onClosePress={onClose}
    >
      <View style={[styles.body, { gap: spacing('x6') }]}>
        <Text typography="body/m" testID="confirmation-modal-description">
          {description}
        </Text>
        <View style={styles.buttons}>
          <Button
            type="secondary"
            disabled={isLoading}
            onPress={onClose}
            testID="confirmation-modal-cancel-button"
            style={styles.button}
          >
            <Button.Text>{cancelButtonText ?? translate('cancel')}</Button.Text>
          </Button>
          <Button
            loading={isLoading}
            onPress={onConfirm}
            testID="confirmation-modal-confirm-button"
            style={styles.button}
          >
            <Button.Text>{confirmButtonText}</Button.Text>
          </Button>
        </View>
      </View>
    </TesselBottomModalWrapper>
  );
}

const styles = StyleSheet.create({
  body: { paddingBottom: 16 },
  buttons: { flexDirection: 'row', gap: 12 },
  button: { flex: 1 },
});

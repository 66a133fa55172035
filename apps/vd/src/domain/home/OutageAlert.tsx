import { Alert } from '@tessel/alert';
import { useLocalize } from '@vd/base/locale/useLocalize';
import type { StyleProp, ViewStyle } from 'react-native';

export interface OutageAlertProps {
  message: string;
  style?: StyleProp<ViewStyle>;
  onClose: () => void;
}

export function OutageAlert({ message, style, onClose }: OutageAlertProps) {
  const { formatMessage } = useLocalize();
  return (
    <Alert color="orange" testID="outage-notice" style={style}>
      <Alert.Icon />
      <Alert.Layout>
        <Alert.Layout.BodyText numberOfLines={0}>{message}</Alert.Layout.BodyText>
      </Alert.Layout>
      <Alert.CloseButton
        aria-label={formatMessage({ id: 'outage.btn.dismiss' })}
        onPress={onClose}
      />
    </Alert>
  );
}

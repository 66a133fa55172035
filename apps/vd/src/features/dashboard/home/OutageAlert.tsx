import { Alert } from '@tessel/alert';
import { useLocalize } from '@vd/shell/locale';
import { useTheme } from '@vd/shell/theme';

export interface OutageAlertProps {
  message: string;
  onClose: () => void;
}

export function OutageAlert({ message, onClose }: OutageAlertProps) {
  const { home } = useTheme();
  const { formatMessage } = useLocalize();
  return (
    <Alert color="orange" testID="outage-notice" style={home.notice}>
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

import { Text } from '@vd/kit/text';
import { useNotificationStyles } from '../styles';

export function NotificationLabel({ label }: { label?: string }) {
  const { notificationCenterContent } = useNotificationStyles();
  if (!label) return null;
  const isImportant = label === 'important';
  return (
    <Text
      testID={`notification-label-${label}`}
      style={isImportant ? notificationCenterContent.alertLabel : notificationCenterContent.label}
    >
      {label.toUpperCase()}
    </Text>
  );
}

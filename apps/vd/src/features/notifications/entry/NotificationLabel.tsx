import { Text } from '@vd/kit/text';
import { useTheme } from '@vd/shell/theme';

export function NotificationLabel({ label }: { label?: string }) {
  const { notificationCenterContent } = useTheme();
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

import { ThumbsUp } from '@vd/artwork/feedback/ThumbsUp';
import { Text } from '@vd/kit/text';
import { useLocalize } from '@vd/shell/locale';
import { useTheme } from '@vd/shell/theme';
import { View } from 'react-native';

export function NoNotifications() {
  const { notificationCenterContent } = useTheme();
  const { formatMessage } = useLocalize();
  return (
    <View testID="no-notifications" style={notificationCenterContent.none}>
      <View style={notificationCenterContent.nonePicture}>
        <ThumbsUp />
      </View>
      <Text type="h3" testID="no-notification-description">
        {formatMessage({ id: 'notifications.none' })}
      </Text>
    </View>
  );
}

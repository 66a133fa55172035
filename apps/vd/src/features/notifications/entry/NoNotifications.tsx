import { useLocalize } from '@vd/base/locale/useLocalize';
import { ThumbsUp } from '@vd/kit/artwork/feedback/ThumbsUp';
import { Text } from '@vd/kit/text/Text';
import { View } from 'react-native';
import { useNotificationStyles } from '../styles';

export function NoNotifications() {
  const { notificationCenterContent } = useNotificationStyles();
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

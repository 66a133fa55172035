import { BadgeCount } from '@tessel/badge';
import { Icon } from '@tessel/icon';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { useBraze } from '@vd/domain/notifications/useBraze';
import { useStore } from '@vd/domain/useStore';
import { NotificationIcon } from '@vd/kit/artwork/notifications/NotificationIcon';
import { Touchable } from '@vd/kit/touchable/Touchable';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

export interface NotificationDashIconProps {
  onPressNotification: () => void;
}

/** The bell of the notification centre, for agents who have one. */
export const NotificationDashIcon = observer((props: NotificationDashIconProps) => {
  const { data } = useStore().features;
  return !!data.DESKORA_NOTIFICATION_CENTER && <Bell {...props} />;
});
NotificationDashIcon.displayName = 'NotificationDashIcon';

function Bell({ onPressNotification }: NotificationDashIconProps) {
  const { refreshCards, notificationBadge = 0 } = useBraze();
  const { formatMessage } = useLocalize();
  useEffect(() => void refreshCards(), [refreshCards]);

  return (
    <View testID="notification-dash" style={styles.container}>
      <Touchable
        testID="notification-icon"
        accessibilityLabel={formatMessage({ id: 'kit.notifications' })}
        hitSlop={12}
        onPress={onPressNotification}
      >
        <Icon icon={NotificationIcon} />
      </Touchable>
      <View style={styles.badge}>
        {notificationBadge > 0 && <BadgeCount testID="badge-count" count={notificationBadge} />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  container: { marginHorizontal: 8 },
  badge: { position: 'absolute', bottom: 16, left: 14, pointerEvents: 'none' },
});

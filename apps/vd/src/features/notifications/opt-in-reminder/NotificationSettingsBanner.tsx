import { IconNotificationAlert } from '@vd/artwork/notifications/IconNotificationAlert';
import { useLocalize } from '@vd/shell/locale';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { EducationBanner } from './EducationBanner';
import { useOptInReminder } from './useOptInReminder';

/** Reminds agents, now and then, to switch notifications on. */
export const NotificationSettingsBanner = observer(() => {
  const { isVisible, openSettings, close } = useOptInReminder();
  const { formatMessage } = useLocalize();
  return (
    isVisible && (
      <View style={styles.margin}>
        <EducationBanner
          testID="notification-settings-banner"
          icon={<IconNotificationAlert />}
          title={formatMessage({ id: 'notification.opt.in.title' })}
          body={formatMessage({ id: 'notification.opt.in.desc' })}
          button={{ label: formatMessage({ id: 'open.settings' }), onPress: openSettings }}
          onClose={close}
        />
      </View>
    )
  );
});

const styles = StyleSheet.create({ margin: { margin: 16 } });

import { Alert } from '@tessel/alert';
import { Button } from '@tessel/button';
import { useTessel } from '@tessel/theme';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { IconNotificationAlert } from '@vd/kit/artwork/notifications/IconNotificationAlert';
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import type { useOptInReminder } from './useOptInReminder';

/** The reminder to switch notifications on, where it is due. */
export function OptInReminder({
  isVisible,
  openSettings,
  close,
}: ReturnType<typeof useOptInReminder>) {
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
}

const styles = StyleSheet.create({ margin: { margin: 16 } });

interface EducationBannerProps {
  testID?: string;
  icon: ReactElement;
  title: string;
  body: string;
  button: { label: string; onPress: () => void };
  onClose: () => void;
}

/** Tells agents of something that they may not know, with a way to try it. */
function EducationBanner({ testID, icon, title, body, button, onClose }: EducationBannerProps) {
  const { spacing } = useTessel();
  const { formatMessage } = useLocalize();
  return (
    // It stands there at each visit: nobody has to hear it each time.
    <Alert color="light" testID={testID} role="group" aria-live="off">
      <Alert.Icon>{icon}</Alert.Icon>
      <Alert.Layout>
        <Alert.Layout.Title>{title}</Alert.Layout.Title>
        <Alert.Layout.BodyText>{body}</Alert.Layout.BodyText>
        <Button
          small
          type="secondary"
          onPress={button.onPress}
          style={{ alignSelf: 'flex-start', marginTop: spacing('x1') }}
        >
          <Button.Text>{button.label}</Button.Text>
        </Button>
      </Alert.Layout>
      <Alert.CloseButton aria-label={formatMessage({ id: 'kit.close' })} onPress={onClose} />
    </Alert>
  );
}

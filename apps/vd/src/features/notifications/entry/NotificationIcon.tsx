import { BadgeDot } from '@tessel/badge';
import { Icon } from '@tessel/icon';
import { NotificationBellActivityFill } from '@tessel/icons';
import { iconByName } from '@tessel/icons/iconByName';
import { RemoteSvg } from '@vd/kit/empty-state';
import { useLocalize } from '@vd/shell/locale';
import { Image } from 'expo-image';
import { View } from 'react-native';
import { useNotificationStyles } from '../styles';

interface Props {
  /** The name of an icon, or the address of a picture. */
  icon: string;
  notRead: boolean;
}

/** Tells what a notification is about, and whether it is new. */
export function NotificationIcon({ icon, notRead }: Props) {
  const { notificationCenterContent } = useNotificationStyles();
  const { formatMessage } = useLocalize();
  return (
    <View style={notificationCenterContent.icon}>
      <Picture icon={icon} />
      {notRead && (
        <BadgeDot
          accessible
          accessibilityLabel={formatMessage({ id: 'notifications.unread' })}
          style={notificationCenterContent.unreadDot}
        />
      )}
    </View>
  );
}

function Picture({ icon }: Pick<Props, 'icon'>) {
  const { picture } = useNotificationStyles().notificationCenterContent;
  if (!icon.startsWith('http')) {
    return <Icon icon={iconByName(icon) ?? NotificationBellActivityFill} />;
  }
  if (icon.endsWith('.svg')) {
    const address = `${icon}?preserveAspectRatio=xMidYMid meet`;
    return <RemoteSvg key={icon} address={address} style={picture} />;
  }
  return (
    <Image testID="notification-icon-image" source={icon} contentFit="scale-down" style={picture} />
  );
}

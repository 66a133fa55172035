import { BadgeDot } from '@tessel/badge';
import { Icon } from '@tessel/icon';
import { DotsMoreOutline, NotificationBellActivityFill } from '@tessel/icons';
import { iconByName } from '@tessel/icons/iconByName';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { NotificationAnalyticsActions } from '@vd/domain/analytics/NotificationAnalyticsActions';
import { useAnalytics } from '@vd/domain/analytics/useAnalytics';
import { RemoteSvg } from '@vd/kit/empty-state/RemoteSvg';
import { Text } from '@vd/kit/text/Text';
import { Touchable } from '@vd/kit/touchable/Touchable';
import { Image } from 'expo-image';
import { memo, useEffect, useEffectEvent, useRef } from 'react';
import { View } from 'react-native';
import ReanimatedSwipeable, {
  type SwipeableMethods,
  SwipeDirection,
} from 'react-native-gesture-handler/ReanimatedSwipeable';
import { MAX_DESCRIPTION_TRUNCATED_LENGTH } from '../content-cards/filterContentCards';
import type { Notification, NotificationItem } from '../createMapNotification';
import { useNotificationStyles } from '../styles';
import { SwipeAction } from './SwipeAction';

interface Props {
  notification: Notification;
  /** Called when the agent sees it for the first time. */
  onView: (item: NotificationItem) => void;
  onPress: (item: NotificationItem) => void;
  onPressOptions: (item: NotificationItem) => void;
  onPressButton: (item: NotificationItem) => void;
}

function shorten(description: string) {
  const text = description.replaceAll('<br/>', ' ');
  return text.length > MAX_DESCRIPTION_TRUNCATED_LENGTH
    ? `${text.slice(0, MAX_DESCRIPTION_TRUNCATED_LENGTH - 1).trimEnd()}…`
    : text;
}

/** A notification in the list. A swipe to the right marks it as read, one to the left deletes it. */
export const NotificationEntry = memo(
  Entry,
  ({ notification: last }, { notification: next }) =>
    last.notificationItem === next.notificationItem && last.isInView === next.isInView,
);

function Entry({ notification, onView, onPress, onPressOptions, onPressButton }: Props) {
  const { notificationItem: item, isInView, markAsViewed } = notification;
  const { colors } = useTheme();
  const { notificationCenterContent } = useNotificationStyles();
  const { formatMessage } = useLocalize();
  const row = useRef<SwipeableMethods>(null);
  /** A mouse ends a swipe with a click on what it has moved. */
  const isSwiped = useRef(false);
  const handleSwipe = useSwipeHandler(notification, () => row.current?.close());

  const view = useEffectEvent(() => {
    if (!item.viewed) onView(item);
    markAsViewed(item.id);
  });
  useEffect(() => {
    if (isInView) view();
  }, [isInView]);

  return (
    <ReanimatedSwipeable
      ref={row}
      renderLeftActions={(_, dragX) => (
        <SwipeAction
          label={formatMessage({ id: 'notifications.swipe.read' })}
          color={colors.positive}
          dragX={dragX}
        />
      )}
      renderRightActions={(_, dragX) => (
        <SwipeAction
          isDelete
          label={formatMessage({ id: 'notifications.swipe.delete' })}
          color={colors.negative}
          dragX={dragX}
        />
      )}
      onSwipeableOpenStartDrag={() => {
        isSwiped.current = true;
      }}
      onSwipeableOpen={(swiped) => handleSwipe(swiped === SwipeDirection.RIGHT ? 'left' : 'right')}
    >
      <View
        onStartShouldSetResponderCapture={() => {
          isSwiped.current = false;
          return false;
        }}
        style={[
          notificationCenterContent.card,
          item.notRead && notificationCenterContent.unreadCard,
        ]}
      >
        <View style={notificationCenterContent.main}>
          <Touchable
            accessibilityRole="button"
            style={notificationCenterContent.body}
            onPress={() => isSwiped.current || onPress(item)}
          >
            <NotificationIcon icon={item.icon} notRead={item.notRead} />
            <View style={notificationCenterContent.texts}>
              <NotificationLabel label={item.label} />
              <Text style={notificationCenterContent.title}>{item.title}</Text>
              <Text style={notificationCenterContent.description}>{shorten(item.description)}</Text>
            </View>
          </Touchable>
          {item.ctaButton1 && item.clickBehaviour !== 'expanded' && (
            <Touchable
              accessibilityRole="link"
              style={notificationCenterContent.link}
              onPress={() => onPressButton(item)}
            >
              <Text style={notificationCenterContent.linkText}>{item.ctaButton1.label}</Text>
            </Touchable>
          )}
        </View>
        <View style={notificationCenterContent.side}>
          <FromNow created={item.created} />
          <Touchable
            accessibilityRole="button"
            accessibilityLabel={`${formatMessage({ id: 'kit.more_options' })}: ${item.title}`}
            hitSlop={12}
            onPress={() => onPressOptions(item)}
          >
            <Icon icon={DotsMoreOutline} width={20} height={20} />
          </Touchable>
        </View>
      </View>
    </ReanimatedSwipeable>
  );
}

interface NotificationIconProps {
  /** The name of an icon, or the address of a picture. */
  icon: string;
  notRead: boolean;
}

/** Tells what a notification is about, and whether it is new. */
function NotificationIcon({ icon, notRead }: NotificationIconProps) {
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

function Picture({ icon }: Pick<NotificationIconProps, 'icon'>) {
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

/** The time in which an agent sees that the swipe has done something, in milliseconds. */
const rest = 300;

/** What an entry does once one of its panels is open. A panel opens against the swipe. */
export function useSwipeHandler(notification: Notification, close: () => void) {
  const { notificationCenterAnalytics } = useAnalytics();
  const { notificationItem, markAsRead, markAsDismissed } = notification;
  const { id, notRead } = notificationItem;

  const report = (action: string) =>
    notificationCenterAnalytics.sendAnalytics(action, {
      notification_id: id,
      is_read: !notRead,
      app_action_type: 'swipe',
    });

  return (panel: 'left' | 'right') => {
    if (panel === 'right') {
      report(NotificationAnalyticsActions.CardDelete);
      markAsDismissed(id);
      return;
    }
    if (notRead) {
      report(NotificationAnalyticsActions.CardMarkedRead);
      markAsRead(id);
    }
    setTimeout(close, rest);
  };
}

function NotificationLabel({ label }: { label?: string }) {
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

const minute = 60;
const hour = 60 * minute;
const day = 24 * hour;

/** Each unit up to the age that rounds to one of the next; in seconds. */
const units = [
  { name: 'seconds', length: 1, end: 59.5 },
  { name: 'minutes', length: minute, end: 59.5 * minute },
  { name: 'hours', length: hour, end: 23.5 * hour },
  { name: 'days', length: day, end: Number.POSITIVE_INFINITY },
];

/** How long ago something was, in as few letters as there can be. */
export function FromNow({ created }: { created: Date }) {
  const { formatMessage } = useLocalize();
  const { notificationCenterContent } = useNotificationStyles();
  const age = Math.abs(Date.now() - created.getTime()) / 1000;
  const unit = units.find(({ end }) => age < end);
  return (
    unit && (
      <Text style={notificationCenterContent.date}>
        {formatMessage(
          { id: `notifications.age.${unit.name}` },
          { count: Math.max(1, Math.round(age / unit.length)) },
        )}
      </Text>
    )
  );
}

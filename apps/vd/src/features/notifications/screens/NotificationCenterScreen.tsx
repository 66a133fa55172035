import { useScreenEnd } from '@core/navigation';
import { openLink } from '@vd/base/navigation/openLink';
import { NotificationAnalyticsActions } from '@vd/domain/analytics/NotificationAnalyticsActions';
import { useAnalytics } from '@vd/domain/analytics/useAnalytics';
import { useBraze } from '@vd/domain/notifications/useBraze';
import { useStore } from '@vd/domain/useStore';
import { observer } from 'mobx-react-lite';
import { useCallback, useEffect, useState } from 'react';
import { FlatList, type ViewToken } from 'react-native';
import {
  createMapNotification,
  type Notification,
  type NotificationItem,
} from '../createMapNotification';
import { NoNotifications } from '../entry/NoNotifications';
import { NotificationEntry } from '../entry/NotificationEntry';
import { ExpandedNotificationBottomSheet } from '../sheets/ExpandedNotificationBottomSheet';
import { GestureOnboardingBottomSheet } from '../sheets/GestureOnboardingBottomSheet';
import { NotificationActionBottomSheet } from '../sheets/NotificationActionBottomSheet';
import { NotificationActionType } from '../sheets/NotificationActionType';
import { useNotificationStyles } from '../styles';

const { CardCTA, CardExpandedSheet, CardImpression, CardSettingClick, CardTypesClick } =
  NotificationAnalyticsActions;

/** What the operator tells the agent: pinned messages first, then the newest. */
export const NotificationCenterScreen = observer(() => {
  const { contentCards, isLoading, refreshCards, ...braze } = useBraze();
  const { appState } = useStore();
  const { notificationCenterContent } = useNotificationStyles();
  const { notificationCenterAnalytics } = useAnalytics();
  const { isLoaded } = useNotificationVisit();
  const [idsInView, setIdsInView] = useState<string[]>([]);
  const [isGuideClosed, setGuideClosed] = useState(false);
  // A sheet keeps its notification while it slides away.
  const [selected, setSelected] = useState<NotificationItem>();
  const [sheet, setSheet] = useState<'actions' | 'expanded'>();
  const closeSheet = () => setSheet(undefined);

  const followView = useCallback(
    ({ viewableItems }: { viewableItems: ViewToken<Notification>[] }) =>
      setIdsInView(viewableItems.map(({ item }) => item.notificationItem.id)),
    [],
  );

  const report = (action: string, { id, clicked }: NotificationItem) =>
    notificationCenterAnalytics.sendAnalytics(action, { notification_id: id, is_read: clicked });

  const notifications = contentCards.map(
    createMapNotification(
      {
        markAsRead: braze.handleCardClicked,
        markAsViewed: braze.handleCardViewed,
        markAsDismissed: braze.handleDismissCard,
      },
      idsInView,
    ),
  );

  const open = (item: NotificationItem) => {
    if (item.clickBehaviour === 'expanded') {
      setSelected(item);
      setSheet('expanded');
    } else if (item.url) openLink(item.url, item.title);
  };

  return (
    <>
      <FlatList
        style={notificationCenterContent.container}
        contentContainerStyle={useScreenEnd(notificationCenterContent.list)}
        data={notifications}
        keyExtractor={({ notificationItem }) => notificationItem.id}
        renderItem={({ item: notification }) => (
          <NotificationEntry
            notification={notification}
            onView={(item) => report(CardImpression, item)}
            onPress={(item) => {
              report(CardTypesClick, item);
              notification.markAsRead(item.id);
              open(item);
            }}
            onPressButton={(item) => {
              report(CardCTA, item);
              notification.markAsRead(item.id);
              item.ctaButton1?.onPress();
            }}
            onPressOptions={(item) => {
              report(CardSettingClick, item);
              setSelected(item);
              setSheet('actions');
            }}
          />
        )}
        ListEmptyComponent={isLoaded ? NoNotifications : null}
        refreshing={isLoading}
        onRefresh={refreshCards}
        onViewableItemsChanged={followView}
      />
      {selected && (
        <>
          <NotificationActionBottomSheet
            isVisible={sheet === 'actions'}
            notificationId={selected.id}
            scenario={
              selected.notRead ? NotificationActionType.Unread : NotificationActionType.Read
            }
            onClose={closeSheet}
            onMarkAsRead={braze.handleCardClicked}
            onDelete={braze.handleDismissCard}
          />
          <ExpandedNotificationBottomSheet
            isVisible={sheet === 'expanded'}
            onClose={closeSheet}
            title={selected.title}
            description={selected.expandedText}
            ctaButton={selected.ctaButton1}
            sendAnalytics={() => report(CardExpandedSheet, selected)}
          />
        </>
      )}
      <GestureOnboardingBottomSheet
        isVisible={
          notifications.length > 0 &&
          !appState.hasNotificationCenterGestureOnboardingShown &&
          !isGuideClosed
        }
        onClose={(isFinished) => {
          if (isFinished) appState.hasNotificationCenterGestureOnboardingShown = true;
          setGuideClosed(true);
        }}
      />
    </>
  );
});

/** Brings the list up to date while it is open, and the number on the bell with it. */
function useNotificationVisit() {
  const { contentCards, loadCachedCards, refreshCards, setNotificationBadge } = useBraze();
  const { notificationCenterAnalytics } = useAnalytics();
  const [isLoaded, setLoaded] = useState(false);

  useEffect(() => {
    notificationCenterAnalytics.sendAnalytics(NotificationAnalyticsActions.PageLoading);
  }, [notificationCenterAnalytics]);

  useEffect(() => {
    // What the phone holds shows at once, also without a network.
    Promise.all([loadCachedCards(), refreshCards()]).then(() => setLoaded(true));
  }, [loadCachedCards, refreshCards]);

  useEffect(() => {
    setNotificationBadge(contentCards.filter(({ viewed }) => !viewed).length);
  }, [contentCards, setNotificationBadge]);

  return { isLoaded };
}

/*
 * Shows the agent's content cards and keeps the service informed of which were seen and clicked.
 * `useNotifications` reads the cards that `messaging` holds, then requests new ones; the answer
 * comes through `onCards`, which reads them again. Impressions are logged while the screen has
 * focus, and the set `seen` keeps a card from being logged twice in a visit. A press on a row goes
 * through `followNotification`, to a route of the app or out of it.
 */
import { Newest } from '@core/lifecycle';
import { useVisit } from '@core/navigation';
import { errorReporter } from '@orl/base/analytics/errorReporter';
import { Application } from '@orl/base/application/Application';
import { Notification } from '@orl/base/application/Notification';
import { useFeatureToggle } from '@orl/base/FeatureToggleContext';
import { BrazeUtils } from '@orl/base/helpers/BrazeUtils';
import { DateFormatter } from '@orl/base/helpers/DateFormatter';
import { RouteNames } from '@orl/base/navigation/routeNames';
import { t } from '@orl/base/texts/t';
import { Colors } from '@orl/base/theme/Colors';
import { Fonts } from '@orl/base/theme/Fonts';
import { Pieces } from '@orl/base/theme/Pieces';
import { Tones } from '@orl/base/theme/Tones';
import { TabHeader } from '@orl/domain/session/TabHeader';
import { Button } from '@orl/kit/Button';
import { Icon } from '@orl/kit/icon/Icon';
import { Progress } from '@orl/kit/Progress';
import { Text } from '@orl/kit/Text';
import { Touchable } from '@orl/kit/Touchable';
import { links } from '@platform/links';
import { type ContentCard, messaging } from '@platform/messaging';
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { Image } from '@tessel/image';
import { useEffect, useEffectEvent, useState } from 'react';
import { FlatList, RefreshControl, StyleSheet, View } from 'react-native';

/** The operator's messages, the newest first. */
export function Notifications() {
  // Undefined cards mean that nothing is known yet and show the progress; an empty array is an
  // answer and shows `EmptyNotifications`.
  const { notifications, isRefreshing, refresh } = useNotifications();
  return (
    <View style={Pieces.screen}>
      <TabHeader title={t('notifications')} />
      {notifications ? (
        <FlatList
          data={notifications}
          keyExtractor={({ id }) => id}
          renderItem={({ item }) => <NotificationItem notification={item} />}
          ListEmptyComponent={EmptyNotifications}
          contentContainerStyle={styles.list}
          refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={refresh} />}
        />
      ) : (
        <Progress style={styles.list} />
      )}
    </View>
  );
}

/**
 * Lets the content fill the height of the list even when it is short; without it the empty view
 * would have no spare room to centre itself in.
 */
const styles = StyleSheet.create({
  list: { flexGrow: 1 },
});

/** Asks the service; `onCards` brings the answer, here and to the number at the tab. */
const requestCards = () => messaging.requestCards().catch(errorReporter.reportHandledException);

/** The operator's messages to the agent, and notes which of them the agent has had before their eyes. */
function useNotifications() {
  const isFocused = useIsFocused();
  const hasSpecialist = !!useFeatureToggle().featureFlag?.specialistPackage;
  /** Nothing until they are known. */
  const [notifications, setNotifications] = useState<ContentCard[]>();
  const [isRefreshing, setRefreshing] = useState(false);
  // Made once and kept in state, so that successive fetches share one counterpart and can tell
  // which of them began last.
  const [fetches] = useState(() => new Newest());
  /** The cards of this visit: each fetch brings all of them again. */
  const [seen] = useState(() => new Set<string>());

  /** Says whether the number at the tab still counts one of them. */
  async function see(cards: ContentCard[]) {
    // With 2 and 1 in `seen` and the cards 2, 1 and 5 given, just 5 is left here. It is logged,
    // and if it wasn't viewed before, the result is true.
    const unseen = cards.filter(({ id }) => !seen.has(id));
    // Marked before the logging is awaited; a second fetch that overlaps this one would otherwise
    // log the same cards again.
    for (const { id } of unseen) seen.add(id);
    await Promise.all(unseen.map(({ id }) => messaging.logCardImpression(id)));
    return unseen.some(({ viewed }) => !viewed);
  }

  // An effect event reads the current focus and feature flag when it is called. The listener
  // below, subscribed once, therefore doesn't work with values from the first render, and neither
  // value has to restart an effect.
  const fetchCards = useEffectEvent(async () => {
    const isNewest = fetches.begin();
    try {
      // Nothing later sorts the cards, so the list appears in the order that this filter returns.
      const cards = BrazeUtils.filterContentCards({
        cards: await messaging.cards(),
        types: [BrazeUtils.CONTENT_CARD_TYPES.general],
        disableSpecialist: !hasSpecialist,
      });
      // Two fetches may overlap. One that was overtaken while it waited for the cards must not put
      // its older result over the newer one.
      if (!isNewest()) return false;
      setNotifications(cards);
      // The list is set before the impressions are logged, so a failed log doesn't keep the cards
      // from the screen. Without focus nothing is logged, and the answer is false.
      return isFocused && (await see(cards));
    } catch (error) {
      errorReporter.reportHandledException(error);
      return false;
    }
  });

  useEffect(() => {
    if (!isFocused) return;
    // Cards that came while another screen was open are seen only now.
    seen.clear();
    // The cards already held come first, the request for new ones second. A failure inside
    // `fetchCards` is reported and becomes false, so the request follows in that case too.
    fetchCards().then(requestCards);
  }, [isFocused, seen]);
  useEffect(
    () =>
      messaging.onCards(async () => {
        // Asks again just when an unviewed card has been logged, so that the number at the tab can
        // follow. The answer to that request calls this listener once more, but its cards are now
        // in `seen`, which gives false and ends the round. An unconditional request here could go
        // on without end.
        if (await fetchCards()) requestCards();
      }),
    [],
  );

  async function refresh() {
    setRefreshing(true);
    // A pull counts as a new look, so the cards are logged afresh when they arrive. This function
    // sets no list itself; that is left to the `onCards` listener.
    seen.clear();
    // `requestCards` catches its own failure, so the spinner is taken away afterwards even if the
    // service could not be reached.
    await requestCards();
    setRefreshing(false);
  }

  return { notifications, isRefreshing, refresh };
}

/** Says that there is nothing; and how the agent would hear of news, if the phone keeps it quiet. */
function EmptyNotifications() {
  const [isGranted, setGranted] = useState(true);
  // The check has to be repeated when the app returns from the background, since the agent may
  // have switched notifications on in the phone's settings meanwhile.
  useVisit(() => {
    Notification.isNotificationPermissionGranted().then(setGranted, () => {});
  });

  return (
    <View style={emptyNotificationsStyles.block}>
      <View style={emptyNotificationsStyles.disc}>
        <Icon iconName="notification_outline" style={emptyNotificationsStyles.icon} />
      </View>
      <Text role="heading" style={emptyNotificationsStyles.title}>
        {t(isGranted ? 'no_notifications_title' : 'notifications_off_title')}
      </Text>
      <Text style={emptyNotificationsStyles.description}>
        {t(isGranted ? 'no_notifications_description' : 'notifications_off_description')}
      </Text>
      {!isGranted && (
        <Button.Contained
          title={t('open_settings')}
          onPress={() => links.openSettings().catch(() => {})}
          style={emptyNotificationsStyles.button}
        />
      )}
    </View>
  );
}

const emptyNotificationsStyles = StyleSheet.create({
  block: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 16 },
  disc: { padding: 40, borderRadius: 64, overflow: 'hidden', backgroundColor: '#0081C61A' },
  icon: { fontSize: 48, color: Colors.primaryBrandingColor },
  title: { ...Fonts.weight500_18, color: Tones.ink, textAlign: 'center', marginTop: 24 },
  description: { ...Fonts.weight300_16, color: Tones.ink, textAlign: 'center', marginTop: 8 },
  button: { marginTop: 32, paddingVertical: 16, paddingHorizontal: 32 },
});

interface NotificationItemProps {
  notification: ContentCard;
}

function NotificationItem({ notification }: NotificationItemProps) {
  const { id, title, cardDescription, image, url, domain, created, clicked, extras } = notification;
  const navigation = useNavigation();
  // Hides the dot at once after a press; the card in the list keeps its old `clicked` until the
  // next fetch.
  const [isOpened, setOpened] = useState(false);

  function open() {
    messaging.logCardClicked(id).catch(() => {});
    setOpened(true);
    // The click is already logged and the dot gone at this point; cards without a link, or not of
    // the general type, stop here.
    if (!url || extras.type !== BrazeUtils.CONTENT_CARD_TYPES.general) return;
    // The cast silences the type check of the route name, so a wrong name in `routes` would not be
    // caught at this call.
    followNotification(url, (route) => navigation.navigate(route as never));
  }

  return (
    <Touchable onPress={open} style={notificationItemStyles.row}>
      {!!image && <Image source={{ uri: image }} style={notificationItemStyles.image} />}
      <View style={notificationItemStyles.column}>
        <View style={notificationItemStyles.line}>
          <Text style={notificationItemStyles.title}>{title}</Text>
          <Text style={notificationItemStyles.date}>
            {DateFormatter.formattedDDMMMYYYY(created * 1000)}
          </Text>
        </View>
        <View style={[notificationItemStyles.line, notificationItemStyles.below]}>
          <Text style={notificationItemStyles.description}>{cardDescription}</Text>
          {!clicked && !isOpened && (
            <View role="img" aria-label="Unread" style={notificationItemStyles.dot} />
          )}
        </View>
        {!!domain && <Text style={notificationItemStyles.domain}>{domain}</Text>}
      </View>
    </Touchable>
  );
}

/**
 * Title and date share the line three to one, and the description takes the width that the dot
 * leaves.
 */
const notificationItemStyles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    padding: 16,
    backgroundColor: Colors.white,
    borderBottomWidth: 1,
    borderBottomColor: Tones.line,
  },
  image: { width: 50, height: 50, marginEnd: 16 },
  column: { flex: 1 },
  line: { flexDirection: 'row' },
  below: { marginTop: 8 },
  title: { ...Fonts.weight500_16, color: Tones.ink, flex: 3, lineHeight: 20 },
  date: { ...Fonts.weight300_12, color: Tones.ink, flex: 1, marginStart: 4, textAlign: 'right' },
  description: { ...Fonts.weight300_14, color: Tones.ink, flex: 1, lineHeight: 20 },
  dot: {
    width: 12,
    height: 12,
    borderRadius: 6,
    marginStart: 4,
    marginTop: 8,
    backgroundColor: Colors.secondaryLightGreen,
  },
  domain: { ...Fonts.weight500_14, color: Colors.tintColor, lineHeight: 20, marginTop: 4 },
});

const scheme = `${Application.deepLinkScheme}://`;

/** The path that a link of the app names. */
const filterPrefix = ({ inputString }: { inputString: string }) =>
  inputString.replace(`${scheme}app/`, '');

/**
 * Looked up by the whole rest of the link, query included: `listings` finds its route,
 * `listings?status=1` doesn't.
 */
const routes: Partial<Record<string, string>> = {
  listings: RouteNames.ListingsNavigatorRouteName,
  subscription: RouteNames.SubscriptionRouteName,
};

/** Goes where a notification leads: to a screen of the app, or out of it. */
export function followNotification(link: string, navigate: (route: string) => void) {
  if (link.startsWith(scheme)) {
    navigate(routes[filterPrefix({ inputString: link })] ?? RouteNames.DashboardRouteName);
  } else {
    links.open(link);
  }
}

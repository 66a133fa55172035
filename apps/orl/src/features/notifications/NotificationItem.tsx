/*
 * Draws one content card as a row that can be pressed. A press reports the click, takes the unread
 * dot away and, for a general card with a link, hands that link to `followNotification`, which
 * picks a route or leaves the app.
 */
import { Text, Touchable } from '@orl/kit';
import { BrazeUtils } from '@orl/shell/helpers/BrazeUtils';
import { DateFormatter } from '@orl/shell/helpers/DateFormatter';
import { Colors, Fonts } from '@orl/shell/theme';
import { type ContentCard, messaging } from '@platform/messaging';
import { useNavigation } from '@react-navigation/native';
import { Image } from '@tessel/image';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { followNotification } from './followNotification';

interface Props {
  notification: ContentCard;
}

export function NotificationItem({ notification }: Props) {
  const { id, title, cardDescription, image, url, domain, created, clicked, extras } = notification;
  const navigation = useNavigation();
  // Remembers the press locally, because `clicked` belongs to the card object that was passed in
  // and stays as it was until a new one arrives. The dot needs both to be false.
  const [isOpened, setOpened] = useState(false);

  function open() {
    // The report isn't awaited and its failure is swallowed, so it can't hold up the navigation.
    messaging.logCardClicked(id).catch(() => {});
    setOpened(true);
    // A card without a link, or of another type, still counts as clicked and loses its dot; it
    // just leads nowhere.
    if (!url || extras.type !== BrazeUtils.CONTENT_CARD_TYPES.general) return;
    followNotification(url, (route) => navigation.navigate(route as never));
  }

  // `created` counts seconds while the formatter gets milliseconds, so 86,400 becomes 86,400,000,
  // one day after the epoch.
  return (
    <Touchable onPress={open} style={styles.row}>
      {!!image && <Image source={{ uri: image }} style={styles.image} />}
      <View style={styles.column}>
        <View style={styles.line}>
          <Text style={styles.title}>{title}</Text>
          <Text style={styles.date}>{DateFormatter.formattedDDMMMYYYY(created * 1000)}</Text>
        </View>
        <View style={[styles.line, styles.below]}>
          <Text style={styles.description}>{cardDescription}</Text>
          {!clicked && !isOpened && <View aria-label="Unread" style={styles.dot} />}
        </View>
        {!!domain && <Text style={styles.domain}>{domain}</Text>}
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    padding: 16,
    backgroundColor: Colors.white,
    borderBottomWidth: 1,
    borderBottomColor: Colors.divider,
  },
  image: { width: 50, height: 50, marginEnd: 16 },
  column: { flex: 1 },
  line: { flexDirection: 'row' },
  below: { marginTop: 8 },
  title: { ...Fonts.weight500_16, color: Colors.text, flex: 3, lineHeight: 20 },
  date: { ...Fonts.weight300_12, color: Colors.text, flex: 1, marginStart: 4, textAlign: 'right' },
  description: { ...Fonts.weight300_14, color: Colors.text, flex: 1, lineHeight: 20 },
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

/*
 * Draws one entry of spent credits as a row, with what they went on at the left and the cost and
 * credit type at the right. Fields that are missing are left out or replaced, and the link of the
 * entry decides whether the row can be pressed.
 */
import { Text, Touchable } from '@orl/kit';
import { localize } from '@orl/shell/graphql';
import { DateFormatter } from '@orl/shell/helpers/DateFormatter';
import { LISTING_PREVIEW } from '@orl/shell/navigation/routeNames';
import { t } from '@orl/shell/texts';
import { Colors, Fonts } from '@orl/shell/theme';
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { CreditUsage } from './CreditUsage';

/**
 * Filtering comes before joining, so a product without a channel or a duration stands alone, with
 * no bullet.
 */
const joined = (...facts: (string | null | undefined)[]) =>
  facts.filter((fact) => !!fact).join(' • ');

/** What credits were spent on. It leads to the listing where the service knows its page. */
export function HistoryListItem({ item }: { item: CreditUsage }) {
  const navigation = useNavigation<{ navigate: (name: string, params: object) => void }>();
  const { activity, channel, cost, creditType, date, listingId, product, productDuration } = item;
  // Takes the place of a null listing title; otherwise it gets a line of its own under the title.
  const number = t('credit_history_listing', { id: listingId ?? '' });
  const listingTitle = localize(item.listingTitle);
  // Both the role and the disabled state follow this value, so a row without a link is not
  // announced as one.
  const url = item.listingPreviewLink;
  // Number() makes '1' and 1 equal here, so both read as a single day.
  const daysKey = Number(productDuration) === 1 ? 'credit_history_day' : 'credit_history_days';
  const days = productDuration ? t(daysKey, { days: productDuration }) : undefined;

  // The ?? fallbacks react to null and undefined only: a missing cost shows as 0, while an
  // activity title that is an empty string is kept and not replaced by the description.
  return (
    <Touchable
      role={url ? 'link' : 'none'}
      disabled={!url}
      onPress={() => navigation.navigate(LISTING_PREVIEW, { url, listingTitle })}
      style={styles.item}
    >
      <View style={styles.column}>
        <Text style={styles.title}>{listingTitle ?? number}</Text>
        {!!listingTitle && <Text style={styles.text}>{number}</Text>}
        <Text style={styles.text}>{activity?.title ?? activity?.description}</Text>
        <Text style={styles.text}>{joined(channel?.description, product?.description, days)}</Text>
        <Text style={styles.time}>{DateFormatter.timeIn12HourFormat(date)}</Text>
      </View>
      <View style={styles.credits}>
        <Text style={styles.cost}>{cost ?? 0}</Text>
        <Text style={styles.time}>{creditType?.description}</Text>
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  item: { flexDirection: 'row', gap: 16, padding: 16 },
  column: { flex: 1, gap: 4 },
  title: { ...Fonts.weight500_16, color: Colors.text },
  text: { ...Fonts.weight300_14, color: Colors.text },
  time: { ...Fonts.weight300_12, color: Colors.text02 },
  credits: { alignItems: 'flex-end', gap: 4 },
  cost: { ...Fonts.weight700_16, color: Colors.text },
});

/*
 * Shows spent credits as one list grouped under sticky day headings, and gives the whole area to a
 * spinner, an expired-account notice or an error with a retry when there is no list to show.
 * ContentView takes its data from useCreditUsage: its effect starts the first page, formattedData
 * feeds the sections, and reaching the end of the list asks for the next page. While a next page
 * token is held, the footer spins. Entries are drawn by the HistoryListItem declared below, which
 * opens the listing preview for those with a link.
 */
import { useScreenEnd } from '@core/navigation';
import { DateFormatter } from '@orl/base/helpers/DateFormatter';
import { LISTING_PREVIEW } from '@orl/base/navigation/routeNames';
import { t } from '@orl/base/texts/t';
import { Colors } from '@orl/base/theme/Colors';
import { Fonts } from '@orl/base/theme/Fonts';
import { Tones } from '@orl/base/theme/Tones';
import { localize } from '@orl/domain/graphql/localize';
import { ErrorView } from '@orl/kit/ErrorView';
import { ExpiredAccount } from '@orl/kit/ExpiredAccount';
import { Progress } from '@orl/kit/Progress';
import { Text } from '@orl/kit/Text';
import { Touchable } from '@orl/kit/Touchable';
import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { SectionList, StyleSheet, View } from 'react-native';
import type { CreditUsage, UsageFilters } from './CreditUsage';
import { useCreditUsage } from './useCreditUsage';

export function ContentView({ filters }: { filters?: UsageFilters }) {
  const { creditUsage, loading, error, accountExpired, nextPageToken, ...usage } =
    useCreditUsage(filters);
  const { fetchCreditUsage, fetchMoreCreditUsage } = usage;
  const list = useScreenEnd(styles.list);

  // The function changes identity with the filters, the client or the listing toggle, so this runs
  // on mount and again for new filters, starting over at page 1.
  useEffect(() => {
    fetchCreditUsage();
  }, [fetchCreditUsage]);

  // The order of these checks matters. A retry sets loading while the old error is still held, so
  // the spinner has to win. The expired account is derived from that same error, so it has to be
  // tested before the general error view.
  if (loading) return <Progress style={styles.rest} />;
  if (accountExpired) return <ExpiredAccount />;
  if (error) {
    return (
      <ErrorView
        style={styles.rest}
        title={t('error_title')}
        actionLabel={t('try_again')}
        action={fetchCreditUsage}
      />
    );
  }
  // The index is part of the key because several entries of a day can share a listing and
  // listingId may be null: listing 5 at positions 0 and 3 gives "5-0" and "5-3".
  return (
    <SectionList
      sections={creditUsage.formattedData}
      keyExtractor={({ listingId }, index) => `${listingId}-${index}`}
      stickySectionHeadersEnabled
      renderSectionHeader={({ section }) => (
        <View style={styles.day}>
          <Text role="heading" style={styles.dayText}>
            {section.title}
          </Text>
          <Text style={styles.dayText}>{t('credit')}</Text>
        </View>
      )}
      renderItem={({ item }) => <HistoryListItem item={item} />}
      ItemSeparatorComponent={Separator}
      ListEmptyComponent={NoCreditsUsed}
      ListFooterComponent={nextPageToken ? <Progress style={styles.progress} /> : null}
      contentContainerStyle={list}
      onEndReached={fetchMoreCreditUsage}
    />
  );
}

/**
 * Declared outside the component to keep one identity; an inline component would be a new type on
 * each render and be mounted again.
 */
const Separator = () => <View style={styles.line} />;

const NoCreditsUsed = () => (
  <View style={styles.empty}>
    <Text style={styles.emptyTitle}>{t('credit_history_empty_title')}</Text>
    <Text style={styles.emptyText}>{t('credit_history_empty_desc')}</Text>
  </View>
);

/**
 * The flexGrow of list lets the content fill the height even without entries, which gives the
 * empty message room to centre itself.
 */
const styles = StyleSheet.create({
  rest: { flex: 1 },
  list: { flexGrow: 1 },
  day: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    paddingVertical: 8,
    backgroundColor: Tones.page,
  },
  dayText: { ...Fonts.weight500_14, color: Tones.ink2 },
  line: { height: 1, marginHorizontal: 16, backgroundColor: Tones.line },
  progress: { padding: 24 },
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 8, padding: 32 },
  emptyTitle: { ...Fonts.weight500_16, color: Tones.ink },
  emptyText: { ...Fonts.weight300_14, color: Tones.ink, textAlign: 'center' },
});

/**
 * Null, undefined and empty facts go before the join, so no bullet is left dangling: 'Web', null
 * and '30 days' give two facts and one bullet. The non-breaking space ties the bullet to the fact
 * before it, so a wrapped line does not begin with one.
 */
const joined = (...facts: (string | null | undefined)[]) =>
  facts.filter((fact) => !!fact).join('\u00A0• ');

/** What credits were spent on. It leads to the listing where the service knows its page. */
function HistoryListItem({ item }: { item: CreditUsage }) {
  const navigation = useNavigation<{ navigate: (name: string, params: object) => void }>();
  const { activity, channel, cost, creditType, date, listingId, product, productDuration } = item;
  // Serves as the title when the listing title is null or undefined. Beside a real title it moves
  // to the bottom line, next to the time.
  const number = t('credit_history_listing', { id: listingId ?? '' });
  const listingTitle = localize(item.listingTitle);
  const url = item.listingPreviewLink;
  // The duration can be text or a number, hence the conversion: '1' and 1 both take the singular
  // text, 30 the plural. A null duration leaves days undefined, and joined drops it.
  const daysKey = Number(productDuration) === 1 ? 'credit_history_day' : 'credit_history_days';
  const days = productDuration ? t(daysKey, { days: productDuration }) : undefined;

  return (
    <Touchable
      role={url ? 'link' : 'none'}
      disabled={!url}
      onPress={() => navigation.navigate(LISTING_PREVIEW, { url, listingTitle })}
      style={historyListItemStyles.item}
    >
      <View style={historyListItemStyles.column}>
        <Text style={historyListItemStyles.title}>{listingTitle ?? number}</Text>
        <Text style={historyListItemStyles.text}>{activity?.title ?? activity?.description}</Text>
        <Text style={historyListItemStyles.text}>
          {joined(channel?.description, product?.description, days)}
        </Text>
        <Text style={historyListItemStyles.time}>
          {joined(listingTitle && number, DateFormatter.timeIn12HourFormat(date))}
        </Text>
      </View>
      <View style={historyListItemStyles.credits}>
        <Text style={historyListItemStyles.cost}>{cost ?? 0}</Text>
        <Text style={historyListItemStyles.time}>{creditType?.description}</Text>
      </View>
    </Touchable>
  );
}

const historyListItemStyles = StyleSheet.create({
  item: { flexDirection: 'row', gap: 16, padding: 16, backgroundColor: Colors.white },
  column: { flex: 1, gap: 4 },
  title: { ...Fonts.weight500_16, color: Tones.ink },
  text: { ...Fonts.weight300_14, color: Tones.ink },
  time: { ...Fonts.weight300_12, color: Tones.ink2 },
  credits: { alignItems: 'flex-end', gap: 4 },
  cost: { ...Fonts.weight700_16, color: Tones.ink },
});

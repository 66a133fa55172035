import { Text } from '@orl/kit';
import { t } from '@orl/shell/texts';
import { Colors, Fonts } from '@orl/shell/theme';
import { StyleSheet, View } from 'react-native';
import type { Performance } from '../data/DashboardData';
import { formatDate, NO_VALUE } from '../data/dashboardDate';
import { Items, type Tile } from '../tiles/Items';

const figures = [
  { iconName: 'listings', label: 'dashboard_listings', field: 'totalListings' },
  { iconName: 'impression', label: 'dashboard_impressions', field: 'totalImpressions' },
  { iconName: 'views', label: 'dashboard_pageviews', field: 'totalPageViews' },
  { iconName: 'enquiry', label: 'dashboard_enquiries', field: 'totalEnquiries' },
] as const;

const tilesOf = (overview: Performance): Tile[] =>
  figures.map(({ iconName, label, field }, index) => ({
    iconName,
    label,
    value: overview[field] || NO_VALUE,
    noBorder: index % 2 === 1,
  }));

/** How all listings of the agent did together. */
export function AgentPerformance({ agentPerformance }: { agentPerformance?: Performance | null }) {
  const overview = agentPerformance ?? {};
  return (
    <View style={styles.section}>
      <Text role="heading" style={styles.title}>
        {t('dashboard_agents_performance')}
      </Text>
      <Text style={styles.period}>
        {`(${formatDate(overview.dateFrom)} - ${formatDate(overview.dateTo)})`}
      </Text>
      <Items items={tilesOf(overview)} />
    </View>
  );
}

const styles = StyleSheet.create({
  section: {
    marginTop: 24,
    marginHorizontal: 16,
    borderBottomWidth: 1,
    borderBottomColor: Colors.borderSubscription,
  },
  title: { ...Fonts.weight700_18, color: Colors.text, lineHeight: 22 },
  period: { ...Fonts.weight300_16, color: Colors.placeholder, lineHeight: 24 },
});

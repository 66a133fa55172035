import { DateFormatter } from '@orl/base/helpers/DateFormatter';
import { LEAD_INTEREST_SHOWN_HISTORY } from '@orl/base/navigation/routeNames';
import { useTestUtils } from '@orl/base/test-ids/useTestUtils';
import { t } from '@orl/base/texts/t';
import { Colors } from '@orl/base/theme/Colors';
import { Fonts } from '@orl/base/theme/Fonts';
import { Tones } from '@orl/base/theme/Tones';
import { Tracking } from '@orl/domain/analytics/Tracking';
import type { Interest } from '@orl/domain/lead/Lead';
import { Icon } from '@orl/kit/icon/Icon';
import { Text } from '@orl/kit/Text';
import { Touchable } from '@orl/kit/Touchable';
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import {
  LEAD_MANAGEMENT_ACTIONS,
  useLeadManagementAnalytics,
} from '../../analytics/useLeadManagementAnalytics';
import { sourceLabel } from '../../model/LeadSourcesMap';
import { useLeadManagement } from '../../state/LeadManagementProvider';
import { Separator } from '../Separator';

interface Props {
  /** All, when it is 0. */
  numberOfHistoriesShown?: number;
  showViewMore?: boolean;
}

/** Of more than so many, the rest is on a page of its own. */
const short = 5;

export function InterestHistoryList({ numberOfHistoriesShown = 0, showViewMore = false }: Props) {
  const { leadDetails } = useLeadManagement();
  const { sendEvent } = useLeadManagementAnalytics();
  const { injectTestId } = useTestUtils();
  const navigation = useNavigation<{ navigate: (name: string) => void }>();
  const histories = leadDetails?.insights?.histories ?? [];
  const shown = histories.slice(0, numberOfHistoriesShown || undefined);

  function viewMore() {
    Tracking.viewMoreTrack();
    sendEvent(LEAD_MANAGEMENT_ACTIONS.LEAD_MANAGEMENT_DETAILS_OTHER_CTA, {
      other_cta: 'History',
      lead_id: leadDetails?.id,
      lead_quality: leadDetails?.insights?.qualityType?.toLowerCase(),
    });
    navigation.navigate(LEAD_INTEREST_SHOWN_HISTORY);
  }

  return (
    <View style={styles.list}>
      {shown.map((history, index) => (
        <HistoryListItem
          // biome-ignore lint/suspicious/noArrayIndexKey: two may be alike, and none moves
          key={index}
          history={history}
          hideVerticalIndicator={index === shown.length - 1}
        />
      ))}
      {showViewMore && histories.length > short && (
        <Touchable
          role="link"
          hitSlop={10}
          onPress={viewMore}
          style={styles.more}
          {...injectTestId('lm-lead-history-of-interest-view-more-button')}
        >
          <Text style={styles.moreText}>{t('lead_management_view_more')}</Text>
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { marginTop: 24 },
  more: { marginLeft: 32, marginBottom: 8 },
  moreText: { ...Fonts.weight500_16, color: Colors.secondaryBlue, lineHeight: 24 },
});

interface HistoryListItemProps {
  history: Interest;
  /** The last entry has nothing to lead to. */
  hideVerticalIndicator: boolean;
}

const HistoryListItem = ({ history, hideVerticalIndicator }: HistoryListItemProps) => {
  const { source, timestamp } = history;
  const { isTimestampToday, formattedDDMMMYYYY, timeIn12HourFormat } = DateFormatter;
  return (
    <View style={historyListItemStyles.line}>
      <View style={historyListItemStyles.marker}>
        <Icon iconName="concentric-circles" style={historyListItemStyles.circles} />
        {!hideVerticalIndicator && <View style={historyListItemStyles.indicator} />}
      </View>
      <View style={historyListItemStyles.box}>
        <Text style={historyListItemStyles.source}>{source ? sourceLabel(source) : 'N/A'}</Text>
        <View style={historyListItemStyles.time}>
          <Text style={historyListItemStyles.date}>
            {isTimestampToday(timestamp) ? 'Today' : formattedDDMMMYYYY(timestamp)}
          </Text>
          <Separator style={historyListItemStyles.separator} />
          <Text style={historyListItemStyles.date}>{timeIn12HourFormat(timestamp)}</Text>
        </View>
      </View>
    </View>
  );
};

const historyListItemStyles = StyleSheet.create({
  line: { flexDirection: 'row', gap: 12, marginBottom: 16 },
  marker: { width: 20, alignItems: 'center' },
  circles: { fontSize: 20, color: Colors.secondaryBlue },
  indicator: { flex: 1, width: 1, marginTop: 8, backgroundColor: Colors.secondaryBlue },
  box: {
    flex: 1,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: Tones.frame,
  },
  source: { ...Fonts.weight500_14, color: Tones.ink, lineHeight: 22 },
  time: { flexDirection: 'row', alignItems: 'center' },
  date: { ...Fonts.weight300_12, color: Tones.ink, lineHeight: 20 },
  separator: { marginHorizontal: 4 },
});

import { Text, Touchable } from '@orl/kit';
import { Tracking } from '@orl/shell/analytics/Tracking';
import { LEAD_INTEREST_SHOWN_HISTORY } from '@orl/shell/navigation/routeNames';
import { useTestUtils } from '@orl/shell/test-ids/useTestUtils';
import { t } from '@orl/shell/texts';
import { Colors, Fonts } from '@orl/shell/theme';
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { LEAD_MANAGEMENT_ACTIONS } from '../../analytics/LEAD_MANAGEMENT_ACTIONS';
import { useLeadManagementAnalytics } from '../../analytics/useLeadManagementAnalytics';
import { useLeadManagement } from '../../state/LeadManagementProvider';
import { HistoryListItem } from './HistoryListItem';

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

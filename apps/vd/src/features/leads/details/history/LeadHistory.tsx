import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { Button } from '@tessel/button';
import { Text } from '@tessel/text';
import { LEADS_DETAIL_HISTORY_INTEREST_SHOWN_INFO } from '@vd/shell/constants/routes';
import { useLocalize } from '@vd/shell/locale';
import { StyleSheet, View } from 'react-native';
import { LEAD_MANAGEMENT_DETAILS_OTHER_CTA } from '../../events';
import { type Lead, LeadDetailsOtherCta } from '../../model';
import { useLeadDetailsAnalyticsData } from '../useLeadDetailsAnalyticsData';
import { LeadHistoryList } from './LeadHistoryList';

const shownCount = 2;

/** The last times that the enquirer has shown interest, and the way to all of them. */
export function LeadHistory({ lead: { leadInsights } }: { lead: Lead }) {
  const { formatMessage } = useLocalize();
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { sendAnalytics } = useLeadDetailsAnalyticsData();
  const history = leadInsights?.interestHistory ?? [];
  if (history.length === 0) return null;

  const showAll = () => {
    navigation.navigate(LEADS_DETAIL_HISTORY_INTEREST_SHOWN_INFO);
    sendAnalytics(LEAD_MANAGEMENT_DETAILS_OTHER_CTA, {
      title: LeadDetailsOtherCta.History,
      otherCTA: true,
    });
  };

  return (
    <View>
      <View style={styles.heading}>
        <Text typography="label/m" role="heading">
          {formatMessage({ id: 'lead.details.history' })}
        </Text>
        {history.length > shownCount && (
          <Button type="link" small onPress={showAll}>
            <Button.Text>
              {formatMessage({ id: 'lead.details.history.all' }, { count: history.length })}
            </Button.Text>
          </Button>
        )}
      </View>
      {history.slice(0, shownCount).map((item, index) => (
        <LeadHistoryList key={item.contactDate + item.contactSource} item={item} index={index} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});

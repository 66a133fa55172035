import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { Touchable } from '@vd/kit/touchable';
import { LEADS_DETAIL_INFO } from '@vd/shell/constants/routes';
import { useLocalize } from '@vd/shell/locale';
import { StyleSheet } from 'react-native';
import { LEAD_MANAGEMENT_DETAILS_OTHER_CTA } from '../../events';
import { getBadgeConfig } from '../../list/card/getBadgeConfig';
import { LeadDetailsOtherCta, type LeadQuality } from '../../model';
import { useLeadDetailsAnalyticsData } from '../useLeadDetailsAnalyticsData';
import { LeadStatusIcon } from './LeadStatusIcon';

/** How promising the lead is. A press tells why. */
export function LeadQualityButton({ leadQuality }: { leadQuality?: LeadQuality }) {
  const { spacing } = useTessel();
  const { formatMessage } = useLocalize();
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { sendAnalytics } = useLeadDetailsAnalyticsData();
  const name = (leadQuality && getBadgeConfig(leadQuality)?.text) ?? '';
  const headerTitle = formatMessage({ id: 'lead.filter.lead.quality' });

  const learnWhy = () => {
    navigation.navigate(LEADS_DETAIL_INFO, {
      headerTitle,
      contentTitle: name,
      content: formatMessage({ id: 'lead.details.quality.why' }),
      learnMoreUrl: formatMessage({ id: 'common.learn.more' }),
    });
    sendAnalytics(LEAD_MANAGEMENT_DETAILS_OTHER_CTA, {
      title: LeadDetailsOtherCta.LearnWhy,
      otherCTA: true,
    });
  };

  return (
    <Touchable
      id="lead-details-quality"
      accessibilityRole="button"
      accessibilityLabel={`${headerTitle} ${name}`}
      onPress={learnWhy}
      style={[styles.column, { gap: spacing('x1') }]}
    >
      <LeadStatusIcon leadQuality={leadQuality} />
      {!!name && <Text typography="caption/xs">{name}</Text>}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  column: { minWidth: 48, minHeight: 48, alignItems: 'center', justifyContent: 'center' },
});

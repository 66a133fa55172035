import { Icon } from '@tessel/icon';
import { InfoCircleTooltipOutline } from '@tessel/icons';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { VerifiedLead } from '@vd/artwork/pictures/VerifiedLead';
import { Touchable } from '@vd/kit/touchable';
import { useStore } from '@vd/shell/hooks';
import { useLocalize } from '@vd/shell/locale';
import { StyleSheet } from 'react-native';
import { LEAD_MANAGEMENT_DETAILS_OTHER_CTA } from '../../events';
import type { Lead } from '../../model';
import { useLeadDetailsAnalyticsData } from '../useLeadDetailsAnalyticsData';
import { kindOf } from './kindOf';

/** What kind of lead this is. A press explains it. */
export function LeadKind({ lead }: { lead: Lead }) {
  const { leadsDetailService: details } = useStore();
  const { spacing } = useTessel();
  const { formatMessage } = useLocalize();
  const { sendAnalytics } = useLeadDetailsAnalyticsData();
  const { name, cardTitle, description, cta } = kindOf(lead);

  const explain = () => {
    details.showBottomModal({
      cardTitle: formatMessage({ id: cardTitle }),
      image: VerifiedLead,
      description: formatMessage({ id: description }),
    });
    sendAnalytics(LEAD_MANAGEMENT_DETAILS_OTHER_CTA, { title: cta, otherCTA: true });
  };

  return (
    <Touchable
      id="lead-details-kind"
      accessibilityRole="button"
      hitSlop={12}
      onPress={explain}
      style={[styles.row, { gap: spacing('x1') }]}
    >
      <Text typography="body/xs" color="text/active/secondary">
        {formatMessage({ id: name })}
      </Text>
      <Icon icon={InfoCircleTooltipOutline} color="icon/active/secondary" width={16} height={16} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start' },
});

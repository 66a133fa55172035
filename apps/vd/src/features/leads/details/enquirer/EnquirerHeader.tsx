import { Avatar } from '@tessel/avatar';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useLocalize } from '@vd/shell/locale';
import { EntitlementGate, EntitlementProductKey, RvxFeatureKey } from '@vd/state/entitlements';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { ContactInfo } from '../../contact';
import { ContactedMark } from '../../contact/ContactedMark';
import { getLeadTitle, type Lead, leadEnquirer } from '../../model';
import { LeadKind } from './LeadKind';
import { LeadQualityButton } from './LeadQualityButton';

interface Props extends Pick<ViewProps, 'onLayout'> {
  lead: Lead;
}

/** Who enquires, how to reach them, and whether the agent has. */
export function EnquirerHeader({ lead, onLayout }: Props) {
  const { spacing } = useTessel();
  const { formatMessage } = useLocalize();
  const gate = { productKey: EntitlementProductKey.LeadManagement };
  return (
    <View onLayout={onLayout} style={{ gap: spacing('x3') }}>
      <View style={[styles.header, { gap: spacing('x3') }]}>
        <Avatar size="sm" aria-hidden />
        <View style={[styles.texts, { gap: spacing('x1') }]}>
          <Text typography="label/l" role="heading" numberOfLines={2} selectable>
            {getLeadTitle(lead) ?? formatMessage({ id: 'leads.lead' })}
          </Text>
          <View style={[styles.marks, { columnGap: spacing('x3') }]}>
            <LeadKind lead={lead} />
            <EntitlementGate {...gate} featureKey={RvxFeatureKey.LeadEnquirerType}>
              {leadEnquirer(lead) === 'Agent' && (
                <Text typography="body/xs" color="text/active/secondary">
                  {formatMessage({ id: 'lead.kind.agent' })}
                </Text>
              )}
            </EntitlementGate>
            {lead.isContacted && <ContactedMark />}
          </View>
        </View>
        <EntitlementGate {...gate} featureKey={RvxFeatureKey.LeadQuality}>
          <LeadQualityButton leadQuality={lead.leadInsights?.leadQuality} />
        </EntitlementGate>
      </View>
      <ContactInfo enquirer={lead} />
    </View>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'flex-start' },
  marks: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  texts: { flex: 1 },
});

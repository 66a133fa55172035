import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { Avatar } from '@tessel/avatar';
import { Icon } from '@tessel/icon';
import { InfoCircleTooltipOutline } from '@tessel/icons';
import { Surface } from '@tessel/surface';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { LEADS_DETAIL_INFO } from '@vd/base/navigation/routes';
import { EntitlementGate } from '@vd/domain/entitlements/EntitlementGate';
import { EntitlementProductKey, RvxFeatureKey } from '@vd/domain/entitlements/entitlementKeys';
import { getLeadTitle } from '@vd/domain/lead/getLeadTitle';
import type { Lead } from '@vd/domain/lead/Lead';
import { LeadDetailsOtherCta } from '@vd/domain/lead/leadAnalytics';
import { LeadIntent, type LeadQuality } from '@vd/domain/lead/leadCodes';
import { leadEnquirer } from '@vd/domain/lead/texts/leadLines';
import { useStore } from '@vd/domain/useStore';
import { LeadStatusHot } from '@vd/kit/artwork/leads/LeadStatusHot';
import { LeadStatusNewbie } from '@vd/kit/artwork/leads/LeadStatusNewbie';
import { LeadStatusNormal } from '@vd/kit/artwork/leads/LeadStatusNormal';
import { LeadStatusOld } from '@vd/kit/artwork/leads/LeadStatusOld';
import { LeadStatusWarm } from '@vd/kit/artwork/leads/LeadStatusWarm';
import { VerifiedLead } from '@vd/kit/artwork/pictures/VerifiedLead';
import { Touchable } from '@vd/kit/touchable/Touchable';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { ContactedMark } from '../contact/ContactedMark';
import { ContactInfo } from '../contact/ContactInfo';
import { LEAD_MANAGEMENT_DETAILS_OTHER_CTA } from '../events';
import { getBadgeConfig } from '../list/card/getBadgeConfig';
import { useLeadDetailsAnalyticsData } from './useLeadDetailsAnalyticsData';

interface Props extends Pick<ViewProps, 'onLayout'> {
  lead: Lead;
}

/** A longer question is to be read whole among the enquirer's answers. */
const questionLines = 4;

/** Who enquires and what they ask, how to reach them, and whether the agent has. */
export function EnquirerHeader({ lead, onLayout }: Props) {
  const { spacing } = useTessel();
  const { formatMessage } = useLocalize();
  const gate = { productKey: EntitlementProductKey.LeadManagement };
  const question = lead.consumerSharedPreferences?.messageFromEnquirer;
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
      {!!question && (
        <Surface
          backgroundColor="fill/neutral/primary"
          borderRadius="medium"
          style={{ padding: spacing('x3') }}
        >
          <Text typography="body/s" numberOfLines={questionLines}>
            {question}
          </Text>
        </Surface>
      )}
      <ContactInfo enquirer={lead} />
    </View>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'flex-start' },
  marks: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  texts: { flex: 1 },
});

/** How promising the lead is. A press tells why. */
function LeadQualityButton({ leadQuality }: { leadQuality?: LeadQuality }) {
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
      style={[leadQualityButtonStyles.column, { gap: spacing('x1') }]}
    >
      <LeadStatusIcon leadQuality={leadQuality} />
      {!!name && <Text typography="caption/xs">{name}</Text>}
    </Touchable>
  );
}

const leadQualityButtonStyles = StyleSheet.create({
  column: { minWidth: 48, minHeight: 48, alignItems: 'center', justifyContent: 'center' },
});

const icons: Partial<Record<LeadQuality, typeof LeadStatusHot>> = {
  HOT: LeadStatusHot,
  WARM: LeadStatusWarm,
  NEW: LeadStatusNewbie,
  OLD: LeadStatusOld,
};

/** How promising the service holds a lead to be. */
function LeadStatusIcon({ leadQuality }: { leadQuality?: LeadQuality }) {
  const StatusIcon = (leadQuality && icons[leadQuality]) ?? LeadStatusNormal;
  return <StatusIcon />;
}

/** What kind of lead this is. A press explains it. */
function LeadKind({ lead }: { lead: Lead }) {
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
      style={[leadKindStyles.row, { gap: spacing('x1') }]}
    >
      <Text typography="body/xs" color="text/active/secondary">
        {formatMessage({ id: name })}
      </Text>
      <Icon icon={InfoCircleTooltipOutline} color="icon/active/secondary" width={16} height={16} />
    </Touchable>
  );
}

const leadKindStyles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start' },
});

const kinds = {
  ordinary: {
    name: 'leads.lead',
    cardTitle: 'lead.enquirer.details.what.is.lead',
    description: 'lead.enquirer.details.what.is.lead.desc',
  },
  seller: {
    name: 'lead.kind.seller',
    cardTitle: 'lead.enquirer.details.what.is.seller',
    description: 'lead.enquirer.details.what.is.seller.desc',
  },
  verified: {
    name: 'lead.kind.verified',
    cardTitle: 'lead.enquirer.details.what.is.verified.lead',
    description: 'lead.enquirer.details.what.is.verified.lead.desc',
  },
};

/** What kind of lead this is, and how the agent is told about it. */
function kindOf({ reasonForContact, enquirerType }: Lead) {
  const isSeller = reasonForContact === LeadIntent.Sell;
  const isVerified = enquirerType === 'VERIFIED';
  return {
    ...kinds[isVerified ? 'verified' : isSeller ? 'seller' : 'ordinary'],
    cta: isSeller ? LeadDetailsOtherCta.SellerLead : LeadDetailsOtherCta.Lead,
  };
}

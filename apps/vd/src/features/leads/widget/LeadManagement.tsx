import { NavigationService } from '@vd/base/navigation/NavigationService';
import { LEADS_DETAIL } from '@vd/base/navigation/routes';
import type { WidgetProps } from '@vd/domain/home/WidgetProps';
import type { Lead } from '@vd/domain/lead/Lead';
import { ContactInfoCtaAnalyticType, LeadCtaClickSource } from '@vd/domain/lead/leadAnalytics';
import { useStore } from '@vd/domain/useStore';
import { View } from 'react-native';
import { ContactSheetProvider } from '../contact/ContactSheetProvider';
import { LeadCardView } from '../list/card/LeadCardView';
import { LeadsSection } from './LeadsSection';

interface Data {
  subTitle: string;
  leads: Lead[];
}

const openLead = ({ leadId, listingId }: Lead) =>
  NavigationService.navigate(LEADS_DETAIL, {
    leadId,
    listingId,
    linkParamsSource: LeadCtaClickSource.Dashboard,
  });

/** Who enquired last. */
export function LeadManagement({ data = {}, ...section }: WidgetProps<Data>) {
  const { dashboard } = useStore();
  return (
    <LeadsSection {...section} subTitle={data.subTitle}>
      <ContactSheetProvider
        leadAnalyticType={ContactInfoCtaAnalyticType.Dashboard}
        onContacted={() => dashboard.fetchDashboard(true)}
      >
        <View>
          {data.leads?.map((lead) => (
            <LeadCardView key={lead.leadId} lead={lead} onPress={openLead} />
          ))}
        </View>
      </ContactSheetProvider>
    </LeadsSection>
  );
}

/*
 * Draws the dashboard's widget of leads. The raw leads in the widget's data pass through
 * `readLeads`, and each result becomes a card inside the frame that `LeadsSection` shares. A press
 * on a card opens the detail screen, while a contact reported by the sheet provider fetches the
 * dashboard again.
 */
import { NavigationService } from '@vd/base/navigation/NavigationService';
import { LEADS_DETAIL } from '@vd/base/navigation/routes';
import type { WidgetProps } from '@vd/domain/home/WidgetProps';
import type { Lead } from '@vd/domain/lead/Lead';
import { ContactInfoCtaAnalyticType, LeadCtaClickSource } from '@vd/domain/lead/leadAnalytics';
import { readLeads } from '@vd/domain/lead/readLead';
import { useStore } from '@vd/domain/useStore';
import { View } from 'react-native';
import { ContactSheetProvider } from '../contact/ContactSheetProvider';
import { LeadCardView } from '../list/card/LeadCardView';
import { LeadsSection } from './LeadsSection';

interface Data {
  subTitle: string;
  /** As the service has them. */
  leads: unknown;
}

/**
 * Stands outside the component, so the cards get the same function at each render. The source
 * tells the detail screen that the lead was opened from the dashboard.
 */
const openLead = ({ leadId, listingId }: Lead) =>
  NavigationService.navigate(LEADS_DETAIL, {
    leadId,
    listingId,
    linkParamsSource: LeadCtaClickSource.Dashboard,
  });

/** Who enquired last. */
export function LeadManagement({ data = {}, ...section }: WidgetProps<Data>) {
  // Without `data` the default is an empty object, so `readLeads` is handed undefined.
  const { dashboard } = useStore();
  return (
    <LeadsSection {...section} subTitle={data.subTitle}>
      <ContactSheetProvider
        leadAnalyticType={ContactInfoCtaAnalyticType.Dashboard}
        onContacted={() => dashboard.fetchDashboard(true)}
      >
        <View>
          {readLeads(data.leads).map((lead) => (
            <LeadCardView key={lead.leadId} lead={lead} onPress={openLead} />
          ))}
        </View>
      </ContactSheetProvider>
    </LeadsSection>
  );
}

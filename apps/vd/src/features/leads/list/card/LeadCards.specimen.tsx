import { AppStore } from '@vd/domain/AppStore';
import type { Lead } from '@vd/domain/lead/Lead';
import { StoreProvider } from '@vd/domain/StoreProvider';
import { ContactSheetProvider } from '../../contact/ContactSheetProvider';
import { LeadCardView } from './LeadCardView';
import { LeadCardViewOld } from './LeadCardViewOld';

const store = new AppStore();

const unread: Lead = {
  leadId: '1',
  leadType: 'AGENT_LISTING',
  isRead: false,
  isContacted: false,
  updatedOn: new Date().toISOString(),
  consumerName: 'Hana Tan',
  consumerMobile: '+65 9123 4567',
  consumerEmail: 'hana@mail.example',
  listingDetails: { typeCode: 'SALE', localizedTitle: '114 Bedok North Street 2, 4-bedroom flat' },
  leadInsights: { leadQuality: 'HOT', role: 'AGENT' },
  labels: [{ labelId: '1', name: 'Appointment', type: 'secondary', backgroundColor: 'orange' }],
};

const contacted: Lead = {
  leadId: '2',
  leadType: 'AGENT_PROFILE',
  reasonForContact: 'SELL',
  isRead: true,
  isContacted: true,
  updatedOn: '2026-03-05T10:00:00Z',
  consumerEmail: 'an.enquirer.with.a.very.long.address@mail.example',
  consumerSharedPreferences: { address: '23 Marine Parade Road' },
};

const cardsOf = (Card: typeof LeadCardView | typeof LeadCardViewOld) => () => (
  <StoreProvider value={store}>
    <ContactSheetProvider>
      {[unread, contacted].map((lead) => (
        <Card key={lead.leadId} lead={lead} />
      ))}
    </ContactSheetProvider>
  </StoreProvider>
);

export const Today = cardsOf(LeadCardView);
export const Earlier = cardsOf(LeadCardViewOld);

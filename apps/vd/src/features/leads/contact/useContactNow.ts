import { useAnalytics, useStore } from '@vd/shell/hooks';
import { sendEmail } from '@vd/shell/utilities/external-apps';
import { LEAD_MANAGEMENT_CONTACT_NOW } from '../events';
import { type Lead, LeadCtaClickSource } from '../model';
import { useContactSheet } from './contactSheetContext';

/** Offers the ways to reach the enquirer, or writes at once to one who left an address alone. */
export function useContactNow() {
  const { leads, listings } = useStore();
  const { leadManagementAnalytics } = useAnalytics();
  const openSheet = useContactSheet();

  return async (lead: Lead) => {
    leadManagementAnalytics.sendAnalytics(LEAD_MANAGEMENT_CONTACT_NOW, undefined, 'event');
    const { leadId, listingId, isRead, consumerMobile, whatsappUsername, consumerEmail } = lead;
    if (consumerMobile || whatsappUsername) {
      openSheet(lead);
    } else if (consumerEmail) {
      sendEmail(consumerEmail);
      if (!leadId || isRead) return;
      const { LeadCard } = LeadCtaClickSource;
      if ((await leads.markAsContacted(leadId, 'Email', LeadCard)) === false) return;
      // The store has changed the list; a card that stands elsewhere has this lead alone.
      Object.assign(lead, { isContacted: true, isRead: true });
      if (listingId) listings.updateListingLeadCount(`${listingId}`);
    }
  };
}

import { sendEmail } from '@platform/external-apps';
import { useAnalytics, useStore } from '@vd/shell/hooks';
import { LEAD_MANAGEMENT_CONTACT_NOW } from '../events';
import { type Lead, LeadCtaClickSource } from '../model';
import { useContactSheet } from './contactSheetContext';
import { useMarkAsContacted } from './useMarkAsContacted';

/** Offers the ways to reach the enquirer, or writes at once to one who left an address alone. */
export function useContactNow() {
  const { listings } = useStore();
  const { leadManagementAnalytics } = useAnalytics();
  const { openSheet, onContacted } = useContactSheet();
  const markAsContacted = useMarkAsContacted(LeadCtaClickSource.LeadCard);

  return (lead: Lead) => {
    leadManagementAnalytics.sendAnalytics(LEAD_MANAGEMENT_CONTACT_NOW, undefined, 'event');
    const { leadId, listingId, isRead, consumerMobile, whatsappUsername, consumerEmail } = lead;
    if (consumerMobile || whatsappUsername) {
      openSheet(lead);
    } else if (consumerEmail) {
      sendEmail(consumerEmail);
      if (!leadId || isRead) return;
      markAsContacted(lead, 'Email', () => {
        // The store has changed the list; a card that stands elsewhere has this lead alone.
        Object.assign(lead, { isContacted: true, isRead: true });
        if (listingId) listings.updateListingLeadCount(`${listingId}`);
        onContacted?.();
      });
    }
  };
}

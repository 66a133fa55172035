import { useStore } from '@vd/shell/hooks';
import { callNumber, sendEmail } from '@vd/shell/utilities/external-apps';
import { useState } from 'react';
import { useWhatsAppChat } from '../../contact';
import { LEAD_MANAGEMENT_DETAILS_CTA } from '../../events';
import { findAndUpdateLeadItem, type Lead, LeadCtaClickSource } from '../../model';
import type { ContactCta } from '../../stores';
import { useLeadDetailsAnalyticsData } from '../useLeadDetailsAnalyticsData';

/** Opens the ways to an enquirer, and tells the service of the first one that the agent takes. */
export function useLeadContact(lead: Lead) {
  const { leads, leadsDetailService: details } = useStore();
  const { sendAnalytics } = useLeadDetailsAnalyticsData();
  const openChat = useWhatsAppChat(lead);
  const [isMarking, setMarking] = useState(false);
  /** The way that the agent took, and of which the service does not know. */
  const [untold, setUntold] = useState<ContactCta>();
  const { leadId, consumerMobile, consumerEmail } = lead;

  const markAsContacted = async (cta: ContactCta) => {
    if (lead.isContacted || isMarking) return;
    setMarking(true);
    const isKnown = await leads.markAsContacted(leadId, cta, LeadCtaClickSource.LeadDetails);
    setMarking(false);
    setUntold(isKnown ? undefined : cta);
    if (!isKnown) return;
    leads.data = findAndUpdateLeadItem(leadId, leads.data, true, true) ?? leads.data;
    if (details.data?.leadId === leadId) details.data = { ...details.data, isContacted: true };
  };

  const open = {
    Call: () => callNumber(consumerMobile ?? ''),
    WhatsApp: openChat,
    Email: () => sendEmail(consumerEmail ?? ''),
  };

  return {
    isMarking,
    contact(cta: ContactCta) {
      markAsContacted(cta);
      open[cta]();
      sendAnalytics(LEAD_MANAGEMENT_DETAILS_CTA, { title: cta });
    },
    tellAgain: untold && (() => markAsContacted(untold)),
  };
}

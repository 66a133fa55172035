import type { ValueOf } from '@vd/base/constants/ValueOf';

/** Where a contact button was pressed. */
export const ContactInfoCtaAnalyticType = {
  Dashboard: 'Click CTA from Dashboard',
  LeadMainPage: 'Click CTA from Main Page',
  LeadDetail: 'Click CTA from Details Page',
} as const;
export type ContactInfoCtaAnalyticType = ValueOf<typeof ContactInfoCtaAnalyticType>;

/** How the agent got in touch with an enquirer. */
export type ContactCta = 'Call' | 'WhatsApp' | 'Email';

/** Sent along when a lead is marked as contacted. */
export const LeadCtaClickSource = {
  LeadCard: 'Lead card',
  LeadDetails: 'Lead details',
  Dashboard: 'Dashboard',
} as const;
export type LeadCtaClickSource = ValueOf<typeof LeadCtaClickSource>;

export const clickSourceOf = (place: ContactInfoCtaAnalyticType) =>
  place === ContactInfoCtaAnalyticType.Dashboard
    ? LeadCtaClickSource.Dashboard
    : LeadCtaClickSource.LeadCard;

export const LeadsOtherCta = { Notification: 'Notification', Help: 'Help' } as const;

export const LeadDetailsOtherCta = {
  LearnWhy: 'Learn why',
  History: 'History',
  Feedback: 'Feedback',
  LeadInsight: 'Lead Insight',
  SellerLead: 'Seller Lead',
  Lead: 'Lead',
} as const;

export const LAST_INTEREST_SHOWN_TIME_FORMAT = 'DD MMMM HH:mmA';

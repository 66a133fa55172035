import type { FormatMessage } from '@vd/base/utilities/text/FormatMessage';
import type { Lead } from '@vd/domain/lead/Lead';
import { LeadInsightsRole, LeadIntent, LeadQuality, LeadType } from '@vd/domain/lead/leadCodes';
import dayjs from 'dayjs';
import localizedFormat from 'dayjs/plugin/localizedFormat';

dayjs.extend(localizedFormat);

/** The time of day for today, the day for any other. */
export const formatTime = (date: string) =>
  dayjs(date).isSame(dayjs(), 'day') ? dayjs(date).format('LT') : dayjs(date).format('DD MMM');

export const getDateTime = ({ updatedOn }: Lead) => (updatedOn ? formatTime(updatedOn) : '');

const tellingQualities: readonly string[] = [
  LeadQuality.Hot,
  LeadQuality.Warm,
  LeadQuality.New,
  LeadQuality.Old,
];

/** The marks of a lead, as far as the agent's package shows them. */
export const leadTags = (
  { leadInsights, reasonForContact }: Lead,
  entitledFeatures: readonly string[],
) => {
  const { leadQuality = '', role } = leadInsights ?? {};
  return [
    tellingQualities.includes(leadQuality) && entitledFeatures.includes('leadQuality')
      ? leadQuality
      : [],
    role === LeadInsightsRole.Agent && entitledFeatures.includes('leadEnquirerType') ? 'Agent' : [],
    reasonForContact === LeadIntent.Sell ? 'Seller' : [],
  ].flat();
};

const intentsOfListings = { RENT: 'common.rent', SALE: 'lead.reasonForContact.buy' };
const intentsOfEnquirers: Record<LeadIntent, string> = {
  BUY: 'lead.reasonForContact.buy',
  RENT: 'common.rent',
  SELL: 'lead.reasonForContact.sell',
  LEASE: 'lead.reasonForContact.let',
  LET: 'lead.reasonForContact.let',
  OTHER: 'lead.reasonForContact.other',
};

export const intentOf = ({ leadType, listingDetails, reasonForContact }: Lead) =>
  leadType === LeadType.AgentListing
    ? listingDetails?.typeCode && intentsOfListings[listingDetails.typeCode]
    : reasonForContact && intentsOfEnquirers[reasonForContact];

export const subjectOf = ({
  leadType,
  reasonForContact,
  listingDetails,
  consumerSharedPreferences,
}: Lead) => {
  if (leadType !== LeadType.AgentProfile) return listingDetails?.localizedTitle ?? '-';
  if (reasonForContact !== LeadIntent.Sell) return 'Profile';
  return consumerSharedPreferences?.address ?? 'Profile';
};

/** "Buy · Orchard Residences" */
export const leadBody = (formatMessage: FormatMessage, lead: Lead) => {
  const id = intentOf(lead);
  return `${id ? formatMessage({ id }) : ''} · ${subjectOf(lead)}`;
};

export const leadEnquirer = ({ leadInsights }: Lead) => {
  if (!leadInsights?.role) return undefined;
  return leadInsights.role === LeadInsightsRole.Agent ? 'Agent' : 'Not Agent';
};

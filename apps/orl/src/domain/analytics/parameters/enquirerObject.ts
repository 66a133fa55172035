import { DateFormatter } from '@orl/base/helpers/DateFormatter';
import type { Enquirer, LeadDetailsRecord } from '@orl/domain/lead/Lead';

/** "PHONE_REVEAL" as "Phone Reveal". */
const words = (code: string) =>
  code
    .split('_')
    .map((word) => word.slice(0, 1).toUpperCase() + word.slice(1).toLowerCase())
    .join(' ');

const leadFields = ({ insights, listingDetail, sources, updatedDate }: LeadDetailsRecord) => ({
  enquirer_lead_quality: insights?.qualityType,
  enquirer_listing_id: listingDetail?.id,
  enquirer_connected_via: sources?.map(words).join(', '),
  enquirer_last_interest_shown:
    updatedDate &&
    `${DateFormatter.formattedDDMMM(updatedDate)} at ${DateFormatter.timeIn12HourFormat(updatedDate)}`,
  enquirer_property_type: listingDetail?.propertyType?.text,
  enquirer_location: listingDetail?.location?.formattedAddress,
  enquirer_bedroom_bathroom: `${listingDetail?.bedroom?.text ?? 0} bedrooms | ${listingDetail?.bathroom?.text ?? 0} bathrooms`,
  enquirer_budget: insights?.preferences?.[0]?.listing?.priceDesc,
  enquirer_recently_contacted: `${insights?.recentAgentContacts ?? 0} in 7 days`,
  enquirer_searching_since: insights?.searchingSince,
});

interface Given {
  enquirer: Enquirer;
  leadDetails?: LeadDetailsRecord | null;
}

export const enquirerObject = ({ enquirer, leadDetails }: Given) => ({
  enquirer_name: enquirer.name,
  enquirer_phone: enquirer.mobile,
  enquirer_email: enquirer.email,
  ...(leadDetails && leadFields(leadDetails)),
});

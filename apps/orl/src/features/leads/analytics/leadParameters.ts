import { DateFormatter } from '@orl/shell/helpers/DateFormatter';
import type { FilterParams } from '../filters/filterParams';
import type { Enquirer, LeadDetailsRecord, LeadListing } from '../model/Lead';
import type { SearchPreferences } from '../state/SearchPreferences';

/** "PHONE_REVEAL" as "Phone Reveal". */
const words = (code: string) =>
  code
    .split('_')
    .map((word) => word.slice(0, 1).toUpperCase() + word.slice(1).toLowerCase())
    .join(' ');

const listingParameters = (listing: LeadListing, quality?: string | null) => {
  const { channel, location, salePrice, rentPrice, propertyType } = listing;
  return {
    listing_id: listing.id,
    listing_channel: `${channel?.code ?? ''}:${channel?.text ?? ''}`,
    listing_price_sale: salePrice?.fixed?.toString(),
    listing_price_rent: rentPrice?.fixed?.toString(),
    listing_property_type: propertyType?.text,
    listing_property_address_en: location?.formattedAddress,
    listing_property_location_level_1: location?.level1?.text,
    listing_property_location_level_2: location?.level2?.text,
    listing_property_location_level_3: location?.level3?.text,
    listing_property_location_level_5: location?.level5?.text,
    listing_lead_quality: quality,
  };
};

const enquirerParameters = (enquirer: Enquirer) => ({
  enquirer_name: enquirer.name,
  enquirer_phone: enquirer.mobile,
  enquirer_email: enquirer.email,
});

/** What analytics learn of a lead. */
export const leadParameters = (lead: LeadDetailsRecord) => {
  const { listingDetail: listing, insights, updatedDate } = lead;
  const { formattedDDMMM, timeIn12HourFormat } = DateFormatter;
  return {
    ...(listing && listingParameters(listing, insights?.qualityType)),
    ...(lead.enquirer && {
      ...enquirerParameters(lead.enquirer),
      enquirer_lead_quality: insights?.qualityType,
      enquirer_listing_id: listing?.id,
      enquirer_connected_via: lead.sources?.map(words).join(', '),
      enquirer_last_interest_shown:
        updatedDate && `${formattedDDMMM(updatedDate)} at ${timeIn12HourFormat(updatedDate)}`,
      enquirer_property_type: listing?.propertyType?.text,
      enquirer_location: listing?.location?.formattedAddress,
      enquirer_bedroom_bathroom: `${listing?.bedroom?.text ?? 0} bedrooms | ${listing?.bathroom?.text ?? 0} bathrooms`,
      enquirer_budget: insights?.preferences?.[0]?.listing?.priceDesc,
      enquirer_recently_contacted: `${insights?.recentAgentContacts ?? 0} in 7 days`,
      enquirer_searching_since: insights?.searchingSince,
    }),
  };
};

/** What analytics learn of a search. */
export const searchParameters = (
  { selectedListing, selectedEnquirer }: SearchPreferences,
  { leadQuality, leadType }: FilterParams = {},
) => ({
  search_filters_listing: selectedListing?.formattedTitle,
  search_filters_enquirer: selectedEnquirer?.name || selectedEnquirer?.email,
  search_filters_lead_quality: leadQuality,
  search_filters_lead_type: leadType,
});

/** What analytics learn of a suggestion that was chosen. */
export const suggestionParameters = (suggestion: LeadListing | Enquirer) =>
  'id' in suggestion ? listingParameters(suggestion) : enquirerParameters(suggestion);

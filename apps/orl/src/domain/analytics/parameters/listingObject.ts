import { referenceData } from '@orl/base/constants/referenceData';
import type { Listing, TierOption } from './Listing';
import { pairOf } from './pairOf';

interface Given {
  obj: Listing;
  leadQuality?: string | null;
  tierObject?: TierOption[];
}

/** A draft has no product yet, but one that the agent has chosen. */
function tierOf({ status, listingProduct }: Listing, options: TierOption[] = []) {
  if (Number(status?.code) !== referenceData.statusCodes.draft) {
    return listingProduct && { code: listingProduct.code, name: listingProduct.label };
  }
  const chosen = options.find(({ selected }) => selected);
  return chosen && { code: chosen.productCode, name: chosen.title };
}

export function listingObject({ obj, leadQuality, tierObject }: Given) {
  const { channel, location, propertyType } = obj;
  const tier = tierOf(obj, tierObject);
  const placeOf = (level: 'level1' | 'level2' | 'level3' | 'level5') =>
    location?.[level]?.en_GB || location?.[level]?.text;
  return {
    listing_id: obj.id,
    listing_channel: pairOf(channel?.code, channel?.description || channel?.text),
    listing_price_sale: obj.salePrice?.fixed?.toString(),
    listing_price_rent: obj.rentPrice?.fixed?.toString(),
    listing_tier_id: tier?.code,
    listing_tier_name: tier && pairOf(tier.code, tier.name),
    listing_property_type:
      propertyType?.code && propertyType.label
        ? pairOf(propertyType.code, propertyType.label)
        : propertyType?.text,
    listing_property_address_en: location?.address?.en_GB || location?.formattedAddress,
    listing_property_location_level_1: placeOf('level1'),
    listing_property_location_level_2: placeOf('level2'),
    listing_property_location_level_3: placeOf('level3'),
    listing_property_location_level_5: placeOf('level5'),
    listing_organization_id: obj.organisationId,
    listing_primary_user_id: obj.lister?.id,
    listing_secondary_user_id: obj.representationLister?.id,
    listing_lead_quality: leadQuality,
  };
}

import { Config } from '@core/env';
import { Countries } from '@vd/base/constants/markets';
import { capitalizeFirstLetter } from '@vd/base/utilities/text/letterCase';
import type { ManagedListing } from '@vd/domain/listing/ManagedListing';
import { PropertyTypeCode } from '@vd/domain/listing/PropertyTypeCode';
import { useStore } from '@vd/domain/useStore';
import { apexaAgentOf } from './apexaAgentOf';
import { ApexaAgentTabKeys, ListingPriorityTabKeys, RankApexaAgentType } from './placementKeys';

// Where a listing is, for agents and for the placements on its condominium or estate.

type Place = Pick<ManagedListing, 'property' | 'location'>;

/** By which the placements on the listing's condominium or estate are known. */
export function getPropertyId(tabKey: string, { property, location }: Place) {
  if (tabKey === ApexaAgentTabKeys.Hdb) return `${location?.hdbEstateCode ?? ''}`;
  return tabKey === ApexaAgentTabKeys.Condo ? `${property?.id ?? ''}` : '';
}

export function getPropertyTextByType(
  type: RankApexaAgentType,
  { property, location, sizes }: Place & Pick<ManagedListing, 'sizes'>,
  isLanded = false,
) {
  const district = location?.districtText ?? '';
  if (type === RankApexaAgentType.Hdb) {
    return location?.hdbEstateText ? `${location.hdbEstateText} Estate` : '';
  }
  if (type === RankApexaAgentType.Condo) return property?.name ?? '';
  if (isLanded && property?.typeGroup === PropertyTypeCode.Landed) return district;
  const kind = Config.COUNTRY === Countries.Th ? property?.typeText : sizes?.bedrooms?.text;
  return `${kind ?? ''} ${district}`;
}

/** A type of placement as agents read it. */
export const getPropertyTypeCodeWithCase = (type = '') =>
  type === ApexaAgentTabKeys.Hdb ? type : capitalizeFirstLetter(type);

export const getListingType = ({ typeCode }: Pick<ManagedListing, 'typeCode'>) =>
  typeCode === ListingPriorityTabKeys.Sale
    ? ListingPriorityTabKeys.Sale
    : ListingPriorityTabKeys.Rent;

/** The type of placement that there is where the listing is. The caller observes the store. */
export function useAgentPropertyType({ property }: Place): RankApexaAgentType {
  const menu = apexaAgentOf(useStore()).apexaAgentMenuData ?? [];
  const group = property?.typeGroup;
  if (!group || group === PropertyTypeCode.Landed) return RankApexaAgentType.Others;
  const entry = menu.find(({ apexaAgentType }) => apexaAgentType.groupCodes?.[group]);
  const { Condo, Hdb, Others } = RankApexaAgentType;
  return [Condo, Hdb].find((type) => type === entry?.apexaAgentType.code) ?? Others;
}

export const usePropertyName = (
  listing: Parameters<typeof getPropertyTextByType>[1],
  type: RankApexaAgentType,
  isLanded?: boolean,
) => getPropertyTextByType(type, listing, isLanded);

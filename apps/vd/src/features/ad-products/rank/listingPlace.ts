import { Config } from '@core/env';
import {
  ApexaAgentTabKeys,
  ListingPriorityTabKeys,
  RankApexaAgentType,
} from '@vd/features/apexa-agent/placementKeys';
import { apexaAgentOf } from '@vd/features/apexa-agent/store/apexaAgentOf';
import type { ManagedListing } from '@vd/features/listings/model';
import { Countries } from '@vd/shell/constants/markets';
import { useStore } from '@vd/shell/hooks';
import { capitalizeFirstLetter } from '@vd/shell/utilities/text';
import { PropertyTypeCode } from './PropertyTypeCode';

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

import type { PlacementLists } from './PlacementSlot';
import { type ApexaAgentTabKey, ApexaAgentTabKeys, NewLaunchesKey } from './placementKeys';

type SlotTypeCode = keyof PlacementLists;

interface SlotKind {
  code: SlotTypeCode;
  /** The field by which a booking names the place. */
  bookedBy: string;
  /** The field by which the agent's listings at the place are found. */
  listedBy?: string;
}

const district = (code: SlotTypeCode): SlotKind => ({
  code,
  bookedBy: 'districtCode',
  listedBy: 'district_code',
});
const area = (code: SlotTypeCode): SlotKind => ({
  code,
  bookedBy: 'areaCode',
  listedBy: 'area_code',
});
const property = (code: SlotTypeCode): SlotKind => ({
  code,
  bookedBy: 'propertyId',
  listedBy: 'property_id',
});

/** How the service knows the slots of each tab. */
const kinds: Partial<Record<string, SlotKind>> = {
  [ApexaAgentTabKeys.Condo]: property('CONDO'),
  [ApexaAgentTabKeys.Hdb]: { ...property('HDB'), listedBy: 'hdb_estate' },
  [ApexaAgentTabKeys.NewLaunches]: property('NEW_LAUNCH'),
  [ApexaAgentTabKeys.CommBuilding]: property('COMM'),
  [ApexaAgentTabKeys.Mrt]: { code: 'TRANSIT', bookedBy: 'axEntityId', listedBy: 'mrt_stations' },
  [ApexaAgentTabKeys.Transit]: { code: 'TRANSIT', bookedBy: 'propertyId' },
  [ApexaAgentTabKeys.CondoDistrict]: district('CDFA'),
  [ApexaAgentTabKeys.RetailDistrict]: district('R'),
  [ApexaAgentTabKeys.OfficeDistrict]: district('O'),
  [ApexaAgentTabKeys.IndustrialDistrict]: district('I'),
  [ApexaAgentTabKeys.ResidentialDistrict]: district('RESIDENTIAL_DISTRICT'),
  [ApexaAgentTabKeys.CommercialDistrict]: district('COMMERCIAL_DISTRICT'),
  [ApexaAgentTabKeys.ResidentialArea]: area('RESIDENTIAL_AREA'),
  [ApexaAgentTabKeys.CommercialArea]: area('COMMERCIAL_AREA'),
  [ApexaAgentTabKeys.Others]: { ...property('OTHER'), bookedBy: 'typeCode' },
};
const unnamed: SlotKind = { code: 'CONDO', bookedBy: 'propertyId' };

export const kindOf = (tabKey?: string) => kinds[tabKey ?? ''] ?? unnamed;

/** The type of the slots of a tab, which is also the name of their list. */
export const mapApexaAgentType = (tabKey?: string) => kindOf(tabKey).code;

/** Where a slot belongs. The new launches have sections. */
export interface SlotPlace {
  tabKey: ApexaAgentTabKey;
  sectionKey?: NewLaunchesKey | '';
}

const sectionTypes = {
  [NewLaunchesKey.NewLaunchCondo]: 'NEW_LAUNCH_CONDO',
  [NewLaunchesKey.NewLaunchCommBuilding]: 'NEW_LAUNCH_COMM',
};

/** The type under which a slot is booked. */
export const typeIdentifier = ({ tabKey, sectionKey }: SlotPlace) =>
  tabKey === ApexaAgentTabKeys.NewLaunches && sectionKey
    ? sectionTypes[sectionKey]
    : mapApexaAgentType(tabKey);

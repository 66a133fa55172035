import { type Country, ofMarket } from '@vd/base/constants/markets';
import { SuggestionObjectType } from '@vd/base/constants/SuggestionObjectType';
import { type ApexaAgentTabKey, ApexaAgentTabKeys, NewLaunchesKey } from './placementKeys';

interface SlotTexts {
  description: string;
  countTextId: string;
}

export interface SlotTab {
  tabKey: ApexaAgentTabKey;
  categoryName: string;
  /** Filters of the search: property groups to leave out, kind of place, new launches. Without a kind there is none. */
  searchExclude?: string;
  searchObjectType?: string;
  includeNewLaunch: boolean;
  subtitleTitle?: string;
  /** Spelled as the slot list reads it. */
  subtitleDescriprion?: string;
  countTextId?: string;
  newLaunchresults?: (SlotTexts & { key: NewLaunchesKey; subtitle: string })[];
}

const { District, Area, HdbEstate, MrtStation, Property } = SuggestionObjectType;

/** A tab whose list names its places, such as "districts". */
const tab = (
  tabKey: ApexaAgentTabKey,
  categoryName: string,
  places: string,
  searchObjectType: string,
  searchExclude?: string,
): SlotTab => ({
  tabKey,
  categoryName,
  searchObjectType,
  searchExclude,
  includeNewLaunch: false,
  subtitleTitle: categoryName,
  subtitleDescriprion: `Be the agent that buyers and tenants see first in these ${places}.`,
  countTextId: 'apexa_agent.slots_count',
});

const active: SlotTab = {
  tabKey: ApexaAgentTabKeys.Active,
  categoryName: 'My Bookings',
  includeNewLaunch: true,
};

/** The property groups besides condominiums, and besides commercial buildings. */
const NOT_CONDO = 'L,H,R,O,I';
const NOT_COMMERCIAL = 'N,L,H';

const newLaunches: SlotTab = {
  tabKey: ApexaAgentTabKeys.NewLaunches,
  categoryName: 'New Launches',
  searchObjectType: Property,
  includeNewLaunch: true,
  newLaunchresults: [
    {
      key: NewLaunchesKey.NewLaunchCondo,
      subtitle: 'Condominiums',
      description: 'Be there first when a new condominium opens for sale.',
      countTextId: 'apexa_agent.slots_count',
    },
    {
      key: NewLaunchesKey.NewLaunchCommBuilding,
      subtitle: 'Commercial Buildings',
      description: 'Be there first when a new commercial building opens for sale.',
      countTextId: 'apexa_agent.slots_count',
    },
  ],
};

/** Three slots for kinds of clients and homes: there are no places to search for. */
const others: SlotTab = {
  tabKey: ApexaAgentTabKeys.Others,
  categoryName: 'Others',
  includeNewLaunch: false,
  subtitleTitle: 'Others',
  subtitleDescriprion: 'Be the agent for expats, luxury homes or landed homes.',
  countTextId: 'apexa_agent.slots_count',
};

/** The slot lists in their order; Thailand does not sell placements. */
export const TABS_CONFIG: readonly SlotTab[] | null = ofMarket({
  sg: [
    active,
    tab(ApexaAgentTabKeys.Condo, 'Condo', 'condominiums', Property, NOT_CONDO),
    tab(ApexaAgentTabKeys.Mrt, 'MRT', 'stations', MrtStation),
    tab(ApexaAgentTabKeys.Hdb, 'HDB', 'estates', HdbEstate),
    newLaunches,
    tab(
      ApexaAgentTabKeys.CommBuilding,
      'Commercial Building',
      'buildings',
      Property,
      NOT_COMMERCIAL,
    ),
    tab(ApexaAgentTabKeys.CondoDistrict, 'Condo District', 'districts', District),
    tab(ApexaAgentTabKeys.RetailDistrict, 'Retail District', 'districts', District),
    tab(ApexaAgentTabKeys.OfficeDistrict, 'Office District', 'districts', District),
    tab(ApexaAgentTabKeys.IndustrialDistrict, 'Industrial District', 'districts', District),
    others,
  ],
  my: [
    active,
    tab(ApexaAgentTabKeys.Condo, 'Condo', 'condominiums', Property, NOT_CONDO),
    tab(ApexaAgentTabKeys.ResidentialDistrict, 'Residential District', 'districts', District),
    tab(ApexaAgentTabKeys.ResidentialArea, 'Residential Area', 'areas', Area),
    tab(ApexaAgentTabKeys.CommercialDistrict, 'Commercial District', 'districts', District),
    tab(ApexaAgentTabKeys.CommercialArea, 'Commercial Area', 'areas', Area),
  ],
  th: null,
});

/** A kind of placement and the groups of property types that it covers. */
export interface MenuItem {
  apexaAgentType: { code: string; groupCodes?: Partial<Record<string, unknown>> };
}

const condo: MenuItem = { apexaAgentType: { code: 'CONDO', groupCodes: { N: true } } };
const hdb: MenuItem = { apexaAgentType: { code: 'HDB', groupCodes: { H: true } } };

/** The kinds of placements and the property groups that they cover, while nothing can be booked. */
export const APEXA_AGENT_MENU_ITEMS: Record<Country, MenuItem[]> = {
  sg: [condo, hdb],
  my: [condo],
  th: [],
};

import type { UnitType } from '../past-transactions/unitTypes';
import { ProjectDetailsSectionMapping } from '../store/projectCodes';

/** The groups of a page, each with its own name first and those of its parts after it. */
export type SectionMapping = Readonly<Record<string, Readonly<Record<string, string>>>>;

/** The sections of the unit page, under the groups that one can jump to. */
export const UnitDetailsSectionMapping = {
  UnitOverview: {
    UnitOverview: 'Unit Overview',
    UnitDetails: 'Unit Details',
    ProjectDetails: 'Project Details',
  },
  Pricing: ProjectDetailsSectionMapping.Pricing,
  SimilarUnits: {
    SimilarUnits: 'Similar Units',
    RecentlyTransacted: 'Recently Transacted',
    OnTheMarket: 'On The Market',
  },
} as const;

/** The same as a list to choose from. */
export const navigationOf = (mapping: SectionMapping): UnitType[] =>
  Object.values(mapping).map((group) => {
    const [item = '', ...parts] = Object.values(group);
    return { item, sublist: parts.map((part) => ({ item: part })) };
  });

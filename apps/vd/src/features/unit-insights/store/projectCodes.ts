/** The names of the property type groups by their codes, as units carry them. */
export const PropertyTypeGroup = { N: 'condo', L: 'landed', H: 'hdb' } as const;

/** What the services that value and describe homes call the groups. */
export const kindOfHome = { N: 'CONDO', L: 'LANDED', H: 'HDB' } as const;

/** The sections of the project page, under the groups that one can jump to. */
export const ProjectDetailsSectionMapping = {
  ProjectOverview: {
    ProjectOverview: 'Project Overview',
    ProjectDetails: 'Project Details',
    ProjectFacilities: 'Project Facilities',
  },
  Pricing: {
    Pricing: 'Pricing',
    Valuation: 'Valuation',
    PastTransactions: 'Past Transactions',
  },
  SimilarUnits: {
    SimilarUnits: 'Similar Units',
    RecentlyTransacted: 'Recently Transacted',
  },
} as const;

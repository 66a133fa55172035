import { Config } from '@core/env';
import type { Country } from '@vd/base/constants/markets';

/** What analytics call a listing status. */
export const statusLabels: Partial<Record<string, string>> = {
  ACT: 'Active',
  DRAFT: 'Draft',
  'COMP,DEL,EXP': 'Past',
  SUSP: 'Suspended',
};

export const typeLabels: Partial<Record<string, string>> = {
  sale: 'Sale',
  rent: 'Rent',
  all: 'Sale and Rent',
};

type Label = string | Record<Country, string>;

/** What analytics call the options of the listing filters, by what they stand for. */
const labels: Partial<Record<string, Label>> = {
  ...statusLabels,
  ...typeLabels,
  residential: 'Residential',
  commercial: 'Commercial',
  H: 'HDB',
  N: { sg: 'Condo', my: 'Condo / Serviced Residence', th: 'Condo' },
  A: 'Apartment',
  L: { sg: 'Landed', my: 'Landed', th: 'House' },
  R: 'Retail',
  O: 'Office',
  I: 'Industrial',
  isZippon: 'Zippon',
  isBoosted: 'Boost',
  'isLumeno,isRankedLumeno': 'Lumeno',
  isPromotedListing: 'Promoted Listing',
  '7': 'More than 7 days ago',
  '14': 'More than 14 days ago',
  '30': 'More than 30 days ago',
  lead: 'Market Leader',
  'near-lead': 'Almost Leader',
  avg: 'Average',
  'below-avg': 'Below Average',
};

export const labelOf = (filterCode: string) => {
  const label = labels[filterCode];
  return typeof label === 'object' ? label[Config.COUNTRY] : label;
};

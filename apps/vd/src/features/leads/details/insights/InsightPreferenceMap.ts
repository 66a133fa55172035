import type { EnquirerPreference, LeadIntent } from '../../model';

const ofBuyers: EnquirerPreference[] = [
  'PurchaseTime',
  'Purpose',
  'Nationality',
  'PassType',
  'ExistingProperty',
  'PreApprovedLoan',
  'Budget',
  'Message',
];

const ofTenants: EnquirerPreference[] = [
  'MoveInDate',
  'LeaseTerm',
  'Nationality',
  'PassType',
  'TenantType',
  'NumberOfOccupants',
  'Pets',
  'Occupation',
  'FurnishingPreference',
  'Budget',
  'Message',
];

const ofSellers: EnquirerPreference[] = [
  'Address',
  'PropertyType',
  'Nationality',
  'PassType',
  'PropertySize',
  'PropertyAge',
  'SellDate',
  'SellPrice',
  'Negotiable',
  'Message',
];

/** What matters of an enquirer, in this order, by what they have in mind. */
export const InsightPreferenceMap: Record<LeadIntent, readonly EnquirerPreference[]> = {
  BUY: ofBuyers,
  RENT: ofTenants,
  LEASE: ofTenants,
  LET: ofTenants,
  OTHER: ofTenants,
  SELL: ofSellers,
};

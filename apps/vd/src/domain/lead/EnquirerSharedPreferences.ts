/** What enquirers told of themselves and of what they look for. */
export interface EnquirerSharedPreferences {
  isCitizen?: boolean | null;
  leaseTerm?: string | null;
  moveInDate?: string | null;
  occupantAdults?: number | null;
  occupantChildren?: number | null;
  minPrice?: number | null;
  maxPrice?: number | null;
  occupation?: string | null;
  typeOfPass?: string | null;
  hasPets?: boolean | null;
  furnishingPreference?: string | null;
  purchaseBy?: string | null;
  hasPreApprovedLoan?: boolean | null;
  reason?: string | null;
  isInterestedToSellExistingProperty?: boolean | null;
  tenantType?: string | null;
  messageFromEnquirer?: string | null;
  address?: string | null;
  propertyType?: string | null;
  sellBy?: string | null;
  propertySize?: string | null;
  isNegotiable?: boolean | null;
  propertyAge?: string | null;
}

import type { ValuationEstimateRequestType } from '../store/valuationCodes';

/** What is to be valued: a unit, or every size of home in a project. */
export interface ValuationRequest {
  requestType: ValuationEstimateRequestType;
  postcode?: string;
  projectName?: string;
  tenure_type?: string;
  propertyType?: string;
  projectId?: number | string;
  bedrooms?: number | string;
  bathrooms?: number | string;
  floorNum?: string;
  unitNum?: string;
  building_num?: string;
}

/** The code of a tenure, however it is written. */
export function mapTenureType(tenure = '') {
  const text = tenure.toUpperCase();
  if (text === 'F' || text.includes('FREEHOLD')) return 'F';
  return text === 'L' || text.includes('LEASEHOLD') ? 'L' : undefined;
}

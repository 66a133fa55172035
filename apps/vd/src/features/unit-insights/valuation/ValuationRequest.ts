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

import type { Transaction } from '../store/records';
import type { UnitInsightsData } from '../store/UnitInsightsData';
import { mapTenureType } from './mapTenureType';
import type { ValuationRequest } from './ValuationRequest';
import type { UnitEstimateInput } from './ValuationUnitEstimateService';

type Details = Omit<UnitEstimateInput, 'property_area_sqft'>;

const countOf = (value: unknown) => {
  const count = Number.parseInt(String(value ?? ''), 10);
  return count > 0 ? count : undefined;
};

/** What the records tell of the unit beyond what the request says. They differ by the kind of home. */
export function extractEnhancedUnitDetails(
  request: ValuationRequest,
  { unitDetails: unit = {}, projectDetails: project, haldenData }: UnitInsightsData,
  tenure?: string,
): Partial<Details> {
  const sale: Partial<Transaction> = haldenData?.salesTransactionsSG?.edges?.[0]?.node ?? {};
  const num_of_bedrooms = countOf(sale.bedrooms) ?? countOf(request.bedrooms);
  const shared = {
    num_of_bedrooms,
    building_num: request.building_num ?? sale.buildingNumber ?? unit.block,
    tenure_type: mapTenureType(tenure),
  };
  const floor_num = request.floorNum ?? sale.floor ?? unit.floor ?? sale.storey ?? unit.storey;
  const project_name = project?.name ?? sale.projectName;

  switch (request.propertyType?.toUpperCase()) {
    case 'HDB':
      return {
        ...shared,
        flat_type: sale.flatTypeName ?? unit.flatTypeName,
        floor_num: request.floorNum ?? sale.storey ?? sale.floor ?? unit.storey ?? unit.floor,
        project_name: project?.name ?? sale.hdbEstateName ?? sale.projectName,
      };
    case 'CONDO':
    case 'APT':
      return {
        ...shared,
        floor_num,
        unit_num: request.unitNum ?? sale.stack ?? unit.stack ?? sale.units?.toString(),
        project_name,
      };
    case 'LANDED':
      return { ...shared, floor_num, project_name };
    default:
      return { num_of_bedrooms };
  }
}

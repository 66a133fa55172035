import { useProjectDetails } from '../details/useProjectDetails';
import { useUnitDetails } from '../details/useUnitDetails';
import { IntentType } from '../store/chartCodes';
import { InsightType } from '../store/InsightType';
import type { TransactionFilters } from '../store/records';
import { PropertyTypeGroup } from '../store/transactionCodes';
import { useUnitInsightsData } from '../store/UnitInsightsData';
import { getBathroomCountFromSelection, getBedroomCountFromSelection } from './unitTypes';

interface Options {
  customFilters?: TransactionFilters;
  intentType?: IntentType;
}

/** Rentals are recorded without the unit, so those of the same hundred square feet count. */
export function hundredAround(areaSqft = 0) {
  const gte = Math.floor(areaSqft / 100) * 100;
  return areaSqft ? { gte, lte: gte + 100 } : { gte: 0, lte: 0 };
}

/** Finds the transactions of the unit or of the project. For observing components. */
export function useTransactionFilters({
  customFilters = {},
  intentType = IntentType.Sale,
}: Options = {}): TransactionFilters {
  const { unitDetails, insightType, projectDetails, selectedBedBathValues } = useUnitInsightsData();
  const { areaSqft } = useUnitDetails();
  const { projectId, streetName } = useProjectDetails();
  const project = { propertyIdVando: projectId };
  const isRental = intentType === IntentType.Rent;

  if (insightType === InsightType.Project) {
    const bedrooms = getBedroomCountFromSelection(selectedBedBathValues);
    const bathrooms = Number(getBathroomCountFromSelection(selectedBedBathValues));
    return {
      ...project,
      ...(bathrooms && !isRental && { bathrooms }),
      ...(bedrooms !== '0' && { bedrooms }),
    };
  }
  if (!unitDetails) return { address: streetName };

  const { block, floor, stack, storey, flatTypeName } = unitDetails;
  const rentals = { areaSqft: hundredAround(areaSqft) };
  switch (projectDetails?.property_type_group) {
    case PropertyTypeGroup.Condo:
      if (isRental) return { ...project, ...rentals };
      return { ...project, ...customFilters, buildingNumber: block, floor, stack };
    case PropertyTypeGroup.Hdb:
      if (isRental && unitDetails.areaSqft) return { ...project, ...rentals };
      return { ...project, ...customFilters, storey, flatTypeName };
    default:
      return { ...project, ...customFilters, ...(isRental && rentals) };
  }
}

/**
 * Finds the transactions of the unit, or of the project, that is on show. Flats of one kind stand in
 * every block, so that the sales of a unit are those of its own. For observing components.
 */
export function useOwnTransactionFilters(intentType: IntentType) {
  const { unitDetails } = useUnitInsightsData();
  const customFilters =
    intentType === IntentType.Sale ? { buildingNumber: unitDetails?.block } : undefined;
  return useTransactionFilters({ customFilters, intentType });
}

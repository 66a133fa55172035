/*
 * Merges what several parts of the store know about one unit into a single record. The unit's own
 * details come first and the named fields after them, so a named field replaces one of the same
 * name, even when its value is undefined. Project fields are taken from `useProjectDetails`.
 */
import { PropertyTypeGroup } from '../store/projectCodes';
import { useUnitInsightsData } from '../store/UnitInsightsData';
import { useProjectDetails } from './useProjectDetails';

/** The confirmed unit, as its pages show it. For observing components. */
export function useUnitDetails() {
  const store = useUnitInsightsData();
  const project = useProjectDetails();
  const { projectDetails, unitDetails, haldenData, unitLeaseInfo } = store;
  const [address] = projectDetails?.addresses ?? [];
  // Only the first sale is used; where it lacks a value, the project's address or type fills in.
  const sale = haldenData?.salesTransactionsSG?.edges?.[0]?.node;
  const group = projectDetails?.property_type_group;
  // The `??` lets a coordinate of 0 stand, where `||` would pass over it.
  const lat = sale?.latitude ?? address?.latitude;
  const lon = sale?.longitude ?? address?.longitude;
  return {
    ...unitDetails,
    areaSqft: store.unitAreaSqft ?? unitDetails?.areaSqft,
    bedrooms: store.unitBedrooms,
    buildingNumber: unitDetails?.block,
    propertyTypeEnum: sale?.propertyTypeEnum ?? project.propertyTypeEnum,
    propertyTypeCode: project.propertyTypeCode,
    propertyTypeGroup: group && PropertyTypeGroup[group],
    location: lat !== undefined && lon !== undefined ? { lat, lon } : undefined,
    tenureType: unitLeaseInfo?.tenureType ?? sale?.tenureType,
    unitAddress: store.unitAddress,
    planningArea: address?.administrative_levels?.level1?.name,
    neighborhood: address?.administrative_levels?.level2?.name,
    projectName: project.projectName,
    streetName: project.streetName,
    unitThumbnail: project.thumbnail,
    unitFallbackImage: project.projectFallbackImage,
    propertyIdVando: project.projectId,
  };
}

/*
 * Flattens the nested project record of the store into the fields that the project pages draw.
 * Each step down the record tolerates a gap, so before a project is there the hook still returns
 * its full shape, with undefined fields and empty labels. The fallback image is picked here too,
 * from the property type group.
 */
import {
  BuildingOutline,
  CalendarDaysOutline,
  DocumentWithLinesListPageFileOutline,
  MapOutline,
} from '@tessel/icons';
import noCondo from '@vd/kit/artwork/packed/noCondo.svg';
import noHDBFound from '@vd/kit/artwork/packed/noHDBFound.svg';
import noLandFound from '@vd/kit/artwork/packed/noLandFound.svg';
import { PropertyType, PropertyTypeGroup } from '../store/transactionCodes';
import { useUnitInsightsData } from '../store/UnitInsightsData';

/** The project of the confirmed address, as its pages show it. For observing components. */
export function useProjectDetails() {
  const project = useUnitInsightsData().projectDetails;
  // The empty list keeps the destructuring from throwing when there is no project; `address` is
  // then undefined.
  const [address] = project?.addresses ?? [];
  // The first unit type speaks for the whole project.
  const type = project?.unit_types?.[0]?.property_type?.property_type;
  const group = project?.property_type_group;
  const isFlat = group === PropertyTypeGroup.Hdb;
  const completionYear = project?.timeline?.completion_date?.year;
  const neighbourhood = address?.administrative_levels?.level2?.name;
  // Dropping gaps before joining avoids a stray blank: with only a neighbourhood the result is its
  // bare name, with neither it is empty.
  const district = [project?.district_code, neighbourhood].filter(Boolean).join(' ');
  return {
    projectId: project?.property_id,
    projectName: project?.name,
    propertyType: type?.name,
    // Flats are of one type, whatever their size.
    propertyTypeEnum: isFlat ? PropertyType.Hdb : type?.name,
    propertyTypeCode: isFlat ? PropertyType.Hdb : type?.code,
    postalCode: address?.postal_code,
    districtCode: project?.district_code,
    streetName: address?.street_name,
    address: address && { street: address.street_name, pincode: address.postal_code },
    thumbnail: project?.media?.photos?.[0]?.V550,
    projectFallbackImage: getFallbackImage(group),
    /** Always these four: the last is read as the district. */
    projectInfo: [
      { icon: BuildingOutline, label: type?.name ?? '' },
      { icon: DocumentWithLinesListPageFileOutline, label: project?.tenure?.name ?? '' },
      { icon: CalendarDaysOutline, label: completionYear ? `TOP ${completionYear}` : '' },
      { icon: MapOutline, label: district },
    ],
    sitePlanUrl: project?.media?.siteplans?.[0]?.V550,
    facilities: project?.facilities,
  };
}

/** Stands for the photo of a property that has none. */
function getFallbackImage(group?: string) {
  if (!group) return '';
  if (group === PropertyTypeGroup.Landed) return noLandFound;
  // A group other than Landed and Hdb, even an unknown one, ends at the condo picture.
  return group === PropertyTypeGroup.Hdb ? noHDBFound : noCondo;
}

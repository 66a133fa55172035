import type { ListingDocument } from './ListingDocument';
import type { Project } from './Project';

/** What a listing takes over from the project that the agent has chosen. */
export function mapListing(project: Project, { statusCode, location }: ListingDocument) {
  const [address] = project.addresses ?? [];
  const { property_sub_group: group, property_type: type } =
    project.unit_types?.[0]?.property_type ?? {};
  return {
    statusCode,
    property: {
      id: project.property_id,
      name: project.name,
      tenureCode: project.tenure?.code,
      typeGroup: group?.code,
      typeText: group?.name,
      typeCode: type?.code,
      developerName: project.developer?.name,
    },
    location: {
      id: address?.external_id == null ? undefined : Number(address.external_id),
      name: location?.name ?? '',
      latitude: address?.latitude,
      longitude: address?.longitude,
      postalCode: address?.postal_code,
      hdbEstateCode: address?.estate_code,
      streetName1: address?.street_name,
      streetNumber: address?.street_no,
    },
  } satisfies ListingDocument;
}

import type { ListingDocument } from '../../document/ListingDocument';
import type { FloorPlanLibrary } from './LibraryFloorPlanEntry';

/** The floor plans of the project that have the rooms of the listing, as far as both are known. */
export function filterOurLibraryFloorPlan(
  { sizes }: Pick<ListingDocument, 'sizes'>,
  library: FloorPlanLibrary,
): FloorPlanLibrary {
  if (!sizes) return new Map();
  const bedrooms = sizes.bedrooms?.value;
  const bathrooms = sizes.bathrooms?.value;
  if (!bedrooms && !bathrooms) return library;
  return new Map(
    [...library].filter(
      ([, { bed, bath }]) => (!bed || bed === bedrooms) && (!bath || bath === bathrooms),
    ),
  );
}

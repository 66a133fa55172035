import type { ListingMediaItem } from '../../document/ListingDocument';

/** What all floor plans of one type of unit have in common. */
interface UnitType {
  name?: string;
  bed?: number;
  bath?: number;
  floor_area?: { from?: { value?: number; unit?: string } };
  land_area?: { from?: { value?: number; unit?: string } };
}

/** A floor plan of the listing's project. */
export type LibraryFloorPlanEntry = ListingMediaItem & { id: number } & UnitType;

export type FloorPlanLibrary = ReadonlyMap<number, LibraryFloorPlanEntry>;

export interface ProjectFloorPlans {
  unit_types?: (UnitType & {
    media?: { floorplans?: (ListingMediaItem & { id: number })[] };
  })[];
}

/**
 * The floor plans of a project by id, which may be written as a text. One of several types of unit goes by
 * the last.
 */
export const floorPlansOf = ({ unit_types = [] }: ProjectFloorPlans): FloorPlanLibrary =>
  new Map(
    unit_types.flatMap(({ name, bed, bath, floor_area, land_area, media }) =>
      (media?.floorplans ?? []).map((plan) => {
        const id = Number(plan.id);
        return [id, { ...plan, id, name, bed, bath, floor_area, land_area }];
      }),
    ),
  );

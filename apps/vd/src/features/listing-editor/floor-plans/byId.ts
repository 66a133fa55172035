/** The floor plans of a library, or of a choice from it, in the order of their ids. */
export const byId = <FloorPlan>(floorPlans: ReadonlyMap<number, FloorPlan>) =>
  [...floorPlans].sort(([one], [other]) => one - other).map(([, floorPlan]) => floorPlan);

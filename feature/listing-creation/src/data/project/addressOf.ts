import type { ProjectAddress, ProjectDetails } from './ProjectDetails';

/** The address of a project at which a property lies. */
export function addressOf(
  { addresses = [] }: ProjectDetails,
  locationId: unknown,
): ProjectAddress | undefined {
  return addresses.find(({ id }) => String(id) === String(locationId)) ?? addresses[0];
}

import { regionBaseUrl } from '@feature/agent-profile/regionBaseUrl';
import { links } from '@platform/links';

/** Shows a listing as consumers see it. A card that still loads has no id, and leads nowhere. */
export const openListing = (id: string | number) => {
  if (id) links.open(`${regionBaseUrl}/listing/${id}`);
};

/*
 * Tops up the first agent's active listings to the amount and removes none if there are more. Each
 * new one is derived from an active listing, joins the world's shared list and gets its photo as
 * cover.
 */
import type { World } from '../World';
import { type Listing, listingsOf, neighbourOf } from './listings';
import { mediaOf } from './media';

/** Gives the first agent so many active listings. */
export function fillListings(world: World, amount: number) {
  const media = mediaOf(world);
  const listings = listingsOf(world);
  const agentId = world.agents[0]?.user.agentId;
  const active = listings.filter((one) => one.status === 'ACT' && one.agentId === agentId);
  for (let missing = amount - active.length; missing > 0; missing -= 1) {
    // Grows with each push, so no two passes use the same index.
    const index = listings.length;
    const listing = neighbourOf(active[index % active.length] as Listing, index, 'ACT');
    listings.push(listing);
    media.add({
      ownerId: `${listing.id}`,
      mediaType: 'IMAGE',
      mediaClass: 'UPHO',
      caption: 'Exterior',
      original: listing.photo,
      isCover: true,
    });
  }
}

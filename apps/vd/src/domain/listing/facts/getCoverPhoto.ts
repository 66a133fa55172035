import type { ManagedListing } from '../ManagedListing';

/** The views of a photo, the one that suits a card first. */
const views = ['V350', 'V550', 'V150', 'thumbnailUrl'];

/** The address of the listing's cover photo, if it has one. */
export function getCoverPhoto({ media }: Pick<ManagedListing, 'media'>) {
  const cover = new Map(Object.entries(Object(media?.cover)));
  const address = views.map((view) => cover.get(view)).find(Boolean);
  return typeof address === 'string' ? address : undefined;
}

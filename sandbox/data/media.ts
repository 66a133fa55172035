import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import type { Context } from 'hono';
import { refuse } from '../checks';
import { shared, type World } from '../World';
import { listingsOf } from './listings';

/** An upload, or the name of a picture in photos/. */
type Content = File | string;

export interface Medium {
  id: number;
  /** The id of a listing or an agent, as text. */
  ownerId: string;
  mediaType: string;
  mediaClass: string;
  caption: string;
  statusCode: string;
  sortOrder: number;
  isCover?: boolean;
  angle?: number;
  videoEmbedHtml?: string;
  original?: Content;
  /** The original after cropping or framing. */
  modified?: Content;
  /** How often it was cropped anew. Each time its address changes, which no cache knows then. */
  crops?: number;
  /** The picture that stands for a video. */
  thumbnail?: Content;
}

/** The photos, videos and documents of listings and agents. */
class Media {
  private readonly items = new Map<number, Medium>();
  private readonly owned = new Map<string, Medium[]>();
  private latestId = 700_000;

  add(medium: Omit<Medium, 'id' | 'statusCode' | 'sortOrder'> & Partial<Medium>) {
    this.latestId += 1;
    const sortOrder = this.of(medium.ownerId, medium.mediaClass).length + 1;
    const added = { statusCode: 'ACT', sortOrder, ...medium, id: this.latestId };
    this.items.set(added.id, added);
    this.owned.set(medium.ownerId, [...(this.owned.get(medium.ownerId) ?? []), added]);
    return added;
  }

  get(id: string | number) {
    const medium = this.items.get(Number(id));
    if (!medium) throw refuse(404, `No medium ${id}.`);
    return medium;
  }

  remove(id: string | number) {
    const medium = this.get(id);
    this.items.delete(medium.id);
    const others = this.owned.get(medium.ownerId)?.filter((item) => item !== medium) ?? [];
    this.owned.set(medium.ownerId, others);
  }

  /** What an owner has of some classes, in order. */
  of(ownerId: string | number, ...mediaClasses: string[]) {
    return (this.owned.get(String(ownerId)) ?? [])
      .filter((item) => mediaClasses.includes(item.mediaClass))
      .sort((one, other) => one.sortOrder - other.sortOrder);
  }

  /** The photo that stands for a listing, if it has one, as the services list it. */
  coverOf(listingId: number) {
    return this.of(listingId, 'UPHO').filter(({ isCover }) => isCover);
  }
}

/** What shows next to the exterior. With it, every market lets the listing be posted. */
const homePhotos = [
  ['living', 'Living room'],
  ['bedroom', 'Master bedroom'],
  ['kitchen', 'Kitchen'],
  ['skyline', 'View'],
] as const;
const commercialPhotos = [
  ['living', 'Lounge'],
  ['kitchen', 'Pantry'],
  ['skyline', 'View'],
  ['flats', 'Neighbourhood'],
] as const;

function firstMedia(world: World) {
  const media = new Media();
  const addPicture = (ownerId: number, mediaClass: string, original: string, caption: string) =>
    media.add({ ownerId: String(ownerId), mediaType: 'IMAGE', mediaClass, caption, original });

  for (const { id, photo, bedrooms } of listingsOf(world)) {
    addPicture(id, 'UPHO', photo, 'Exterior').isCover = true;
    for (const [original, caption] of bedrooms ? homePhotos : commercialPhotos) {
      addPicture(id, 'UPHO', original, caption);
    }
    addPicture(id, 'UFLOO', 'floorplan', 'Floor plan');
  }
  world.agents.forEach(({ user }, index) => {
    addPicture(user.agentId, 'APHO', `portrait-${index + 1}`, user.fullName);
    addPicture(user.agentId, 'ABGPH', 'skyline', 'Cover');
  });
  return media;
}

export const mediaOf = shared(firstMedia);

/** The file in a field of a form. */
export function fileOf(field: string | File | undefined) {
  return field instanceof File ? field : undefined;
}

/** The address of a medium. Each `view` shows the newest form of it but "original". */
export const mediaUrl = (c: Context, { id, crops }: Medium, view: string) =>
  `${new URL(c.req.url).origin}/media/files/${id}/${view}${crops ? `/${crops}` : ''}`;

/** The address of a medium with a place for the view that the reader wants. */
export const urlTemplate = (c: Context, medium: Medium) => mediaUrl(c, medium, '$' + '{viewType}');

export async function contentOf(
  { original, modified = original, thumbnail = 'living' }: Medium,
  view: string,
) {
  let content = modified;
  if (view === 'original') content = original;
  if (view === 'thumbnail') content = thumbnail;
  if (!content) throw refuse(404, 'A linked medium has no file.');
  return typeof content === 'string'
    ? new Blob([await readFile(join(__dirname, 'photos', `${content}.jpg`))], {
        type: 'image/jpeg',
      })
    : content;
}

import type { World } from '../World';
import { mediaOf } from './media';

const pictures = {
  PPHO: [
    ['condominium', 'Facade'],
    ['skyline', 'View from the roof'],
  ],
  PFLOO: [
    ['floorplan', 'Type A, 2 bedrooms'],
    ['floorplan', 'Type B, 3 bedrooms'],
  ],
} as const;

/** Pictures of a project, which its listings can show beside their own. */
function picturesOf(world: World, projectId: number, mediaClass: keyof typeof pictures) {
  const media = mediaOf(world);
  const ownerId = `project-${projectId}`;
  if (media.of(ownerId, mediaClass).length === 0) {
    for (const [original, caption] of pictures[mediaClass]) {
      media.add({ ownerId, mediaType: 'IMAGE', mediaClass, caption, original });
    }
  }
  return media.of(ownerId, mediaClass);
}

export const projectPhotosOf = (world: World, projectId: number) =>
  picturesOf(world, projectId, 'PPHO');

/** One for each type of unit, whose name is the caption. */
export const projectFloorplansOf = (world: World, projectId: number) =>
  picturesOf(world, projectId, 'PFLOO');

import type { World } from '../World';
import { mediaOf } from './media';

/** The photos of a project, which its listings can show beside their own. */
export function projectPhotosOf(world: World, projectId: number) {
  const media = mediaOf(world);
  const ownerId = `project-${projectId}`;
  if (media.of(ownerId, 'PPHO').length === 0) {
    for (const [original, caption] of [
      ['condominium', 'Facade'],
      ['skyline', 'View from the roof'],
    ] as const) {
      media.add({ ownerId, mediaType: 'IMAGE', mediaClass: 'PPHO', caption, original });
    }
  }
  return media.of(ownerId, 'PPHO');
}

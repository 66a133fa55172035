import type { FormFields } from '@core/services/form';
import { MediaClasses, MediaTypes, StatusCodes } from '@core/services/media';
import { filePartOf, parseFileInfo } from '@feature/agent-profile/media/fileInfo';

const ownedBy = (agentId: number) => ({
  ownerId: String(agentId),
  userId: agentId,
  statusCode: StatusCodes.Act,
});

/** A photo for the cover, and what has been cut out of it. */
export const photoUpload = (agentId: number, uri: string, croppedUri?: string): FormFields => ({
  ...ownedBy(agentId),
  mediaType: MediaTypes.Image,
  mediaClass: MediaClasses.Abgph,
  caption: parseFileInfo(uri).fileName,
  mediaFile: filePartOf(uri),
  modifiedFile: croppedUri ? filePartOf(croppedUri) : undefined,
});

export const videoUpload = (agentId: number, uri: string): FormFields => ({
  ...ownedBy(agentId),
  mediaType: MediaTypes.Movie,
  mediaClass: MediaClasses.Abvid,
  caption: parseFileInfo(uri).fileName,
  mediaFile: filePartOf(uri, MediaTypes.Movie),
});

/** A video that stays on its own site. */
export const linkUpload = (agentId: number, videoEmbedHtml: string): FormFields => ({
  ...ownedBy(agentId),
  mediaType: MediaTypes.Vtour,
  mediaClass: MediaClasses.Abvid,
  videoEmbedHtml,
});

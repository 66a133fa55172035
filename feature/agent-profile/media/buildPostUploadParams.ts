import type { FilePart } from '@core/services/form';
import { MediaClasses, MediaTypes, StatusCodes } from '@core/services/media';
import { type PostType, PostTypes } from '@feature/agent-profile/media/PostTypes';

/** A photo has a `fileName`, a document a `name`. */
export interface PickedFile {
  uri: string;
  fileName?: string;
  name?: string;
  mimeType?: string;
}

export interface LinkPreviewData {
  title: string;
  description: string;
  /** On the web, or on the phone after the agent has chosen another picture. */
  imageUri: string;
  link: string;
  isLocalImage?: boolean;
  imageFileName?: string;
  imageMimeType?: string;
}

const photo = { mediaType: MediaTypes.Image, mediaClass: MediaClasses.Appho };
const document = { mediaType: MediaTypes.Document, mediaClass: MediaClasses.Appdf };

type Medium = (typeof photo | typeof document) & {
  /** `isHttpUrl` for a picture that is on the web already. */
  mediaFile: FilePart & { isHttpUrl?: boolean };
};

function mediumOf(postType: PostType, file?: PickedFile, preview?: LinkPreviewData | null) {
  if (postType === PostTypes.Link) {
    if (!preview?.imageUri) return undefined;
    const { imageUri: uri, imageFileName, imageMimeType, isLocalImage } = preview;
    const name = imageFileName || 'image.jpg';
    const type = imageMimeType || 'image/jpeg';
    return { ...photo, mediaFile: { uri, name, type, isHttpUrl: !isLocalImage } };
  }
  if (!file) return undefined;
  const { uri, fileName, name = 'document.pdf', mimeType } = file;
  if (postType === PostTypes.Photo) {
    const mediaFile = { uri, name: fileName || 'file', type: mimeType || 'image/jpeg' };
    return { ...photo, mediaFile };
  }
  return {
    ...document,
    mediaFile: {
      uri,
      name: name.endsWith('.pdf') ? name : `${name}.pdf`,
      type: mimeType || 'application/pdf',
    },
  };
}

/** The upload of a post's medium; nothing when the post has none. */
export function buildPostUploadParams(
  postType: PostType,
  file: PickedFile | undefined,
  preview: LinkPreviewData | null | undefined,
  userId: string | number,
  caption: string,
) {
  const medium: Medium | undefined = mediumOf(postType, file, preview);
  if (!medium) return undefined;
  return {
    source: 'Deskora',
    userId,
    caption,
    statusCode: StatusCodes.Act,
    ownerId: '',
    ...medium,
  };
}

export type PostUploadParams = NonNullable<ReturnType<typeof buildPostUploadParams>>;

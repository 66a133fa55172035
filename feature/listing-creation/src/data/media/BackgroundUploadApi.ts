import { injects } from '@core/injection';
import type { UploadedMedia } from '@core/services/media';
import { BackgroundUploadService, type DeviceFile } from './BackgroundUploadService';

export interface UploadedListingMedia extends UploadedMedia {
  /** A video in the forms that the players take. */
  s3Files?: { media?: { converted?: string[] } };
}

interface Thumbnail {
  thumbnail: DeviceFile;
  mediaId: string;
  region: string;
  userId?: string;
}

export class BackgroundUploadApi {
  constructor(private readonly service: BackgroundUploadService) {}

  /** Takes the fields of the form, with the file as `mediaFile`. */
  uploadListingMedia(data: Record<string, unknown>, hasArrived: () => Promise<boolean>) {
    return this.service.post<UploadedListingMedia>('/original', { data, hasArrived });
  }

  /** Gives a video another picture. */
  updateMediaThumbnail(data: Thumbnail) {
    const editor = data.userId && { 'x-logger-edited-by': data.userId };
    return this.service.post<{ thumbnailUrl?: string }>('/original', {
      data: { ...data },
      field: 'thumbnail',
      headers: { 'php-fake-patch': '1', ...editor },
    });
  }
}
injects(BackgroundUploadApi, [BackgroundUploadService]);

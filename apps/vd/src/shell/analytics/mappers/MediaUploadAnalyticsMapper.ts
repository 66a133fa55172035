import { BaseMapper } from './BaseMapper';
import { eventPayLoad } from './eventPayLoad';

export class MediaUploadAnalyticsMapper extends BaseMapper {
  map({ mediaFile, size }: { mediaFile?: { format?: string }; size?: number } = {}) {
    const format = mediaFile?.format;
    return {
      ListingId: this.options.listing?.id,
      ...((format || size) &&
        eventPayLoad({ 'File Format': format || undefined, 'File Size': size || undefined })),
    };
  }
}

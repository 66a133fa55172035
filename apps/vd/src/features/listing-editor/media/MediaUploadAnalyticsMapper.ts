import { eventPayLoad } from '@vd/domain/analytics/eventPayLoad';
import { BaseMapper } from '@vd/domain/listing/analytics/BaseMapper';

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

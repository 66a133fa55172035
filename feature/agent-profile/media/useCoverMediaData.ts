import type { CoverMedia } from '@feature/agent-profile/data/storedForms';
import {
  CoverMediaMode,
  getCoverMediaMode,
  isVideoMedia,
} from '@feature/agent-profile/media/coverMedia';
import { isValidVideoUrl } from '@feature/agent-profile/media/videoLinks';

/** What the cover is, and what its single medium can be shown by. */
export function useCoverMediaData(media?: CoverMedia[] | null) {
  const [first] = media ?? [];
  const mode = first && media ? getCoverMediaMode(media) : null;
  const url = first?.mediaUrl;
  const isEmbed =
    mode === CoverMediaMode.SingleEmbed && Boolean(url?.trim()) && isValidVideoUrl(url ?? '');
  const isUpload =
    mode === CoverMediaMode.SingleVideo && Boolean(url && first && isVideoMedia(first));
  const hasVideo = isEmbed || isUpload;
  const hasImage = mode === CoverMediaMode.SingleImage && Boolean(url);
  return {
    coverMediaMode: mode,
    hasVideo,
    videoUrl: hasVideo ? url : undefined,
    isPersonalVideoLink: isEmbed && !first?.mediaType,
    hasImage,
    imageUrl: hasImage ? url : undefined,
    originalImageUrl: hasImage ? first?.originalFileUrl : undefined,
    imageMediaId: hasImage ? first?.mediaId : undefined,
    hasSlideshow: mode === CoverMediaMode.Slideshow,
  };
}

import { isValidHttpUrl } from './isValidHttpUrl';

/** The address of a page in a network. Networks are reached by https alone. */
const patterns: Partial<Record<string, RegExp>> = {
  youtube: /^https:\/\/(?:(?:www|m)\.)?(?:youtube\.com|youtu\.be)\/.+[\w-]\S*$/i,
  facebook: /^https:\/\/(?:www\.)?(?:facebook|fb)\.com\/[\w.\-/]+(?:\?.*)?$/i,
  instagram: /^https:\/\/(?:www\.)?instagram\.com\/[\w.\-/]+(?:\?.*)?$/i,
  linkedin: /^https:\/\/(?:[a-z]{2,3}\.)?linkedin\.com\/(?:in|company)\/[\w.\-/]+(?:\?.*)?$/i,
  tiktok: /^https:\/\/(?:www\.)?tiktok\.com\/@[\w.-]+(?:\?.*)?$/i,
  embedded_video:
    /^https:\/\/(?:(?:www|m)\.)?(?:vimeo\.com[\d/]+|vimeo\.com\/groups[\w\-/]+|(?:youtube\.com(?:\.[a-z]{2})?\/(?:watch\?v=|embed|v)|youtu\.be)[\w.\-/]+)(?:\?.*)?$/i,
};

/** Whether an address belongs to a network. Any other platform takes every web address. */
export const isValidSocialLinkUrl = (url: string, platform: string) =>
  patterns[platform]?.test(url) ?? isValidHttpUrl(url);

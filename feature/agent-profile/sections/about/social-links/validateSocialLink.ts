import { isValidSocialLinkUrl } from '../../../links/isValidSocialLinkUrl';
import type { useAgentsTranslation } from '../../../useAgentsTranslation';
import { type NetworkKey, networks } from './networks';

type Translate = ReturnType<typeof useAgentsTranslation>;

/** What is wrong with a typed link; nothing gives an empty text. */
export function validateSocialLink(platform: NetworkKey, value: string, translate: Translate) {
  if (value === '' || isValidSocialLinkUrl(value, platform)) return '';
  const social = networks.find(({ key }) => key === platform)?.label;
  return translate('invalid_social_link_url', { social });
}

import { ChainLinkOutline } from '@tessel/icons';
import {
  FacebookLogo,
  InstagramLogo,
  LinkedinLogo,
  TiktokLogo,
  YoutubeLogo,
} from '../../kit/networkLogos';

/** Where an agent can be found besides the portal, in the order of the profile. */
export const networks = [
  { key: 'youtube', label: 'YouTube', field: 'youtubeLink', id: 'Youtube', icon: YoutubeLogo },
  {
    key: 'instagram',
    label: 'Instagram',
    field: 'instagramLink',
    id: 'Instagram',
    icon: InstagramLogo,
  },
  { key: 'tiktok', label: 'TikTok', field: 'tiktokLink', id: 'Tiktok', icon: TiktokLogo },
  { key: 'facebook', label: 'Facebook', field: 'facebookLink', id: 'Facebook', icon: FacebookLogo },
  { key: 'linkedin', label: 'LinkedIn', field: 'linkedinLink', id: 'Linkedin', icon: LinkedinLogo },
  { key: 'website', label: 'Website', field: 'website', id: 'link', icon: ChainLinkOutline },
] as const;

export type NetworkKey = (typeof networks)[number]['key'];
export type SocialLinks = Record<NetworkKey, string>;

/** A text for each network. */
export const eachNetwork = (textOf: (network: (typeof networks)[number]) => string) =>
  Object.fromEntries(networks.map((network) => [network.key, textOf(network)])) as SocialLinks;

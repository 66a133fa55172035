import type { BadgeProps } from '@tessel/badge';
import { IconLeadHot } from '@vd/artwork/leads/IconLeadHot';
import { IconLeadNew } from '@vd/artwork/leads/IconLeadNew';
import { IconLeadOld } from '@vd/artwork/leads/IconLeadOld';
import { IconLeadSeller } from '@vd/artwork/leads/IconLeadSeller';
import { IconLeadWarm } from '@vd/artwork/leads/IconLeadWarm';
import type { ComponentType } from 'react';
import type { SvgProps } from 'react-native-svg';
import { LeadQuality } from './LeadQuality';

interface BadgeConfig extends Pick<BadgeProps, 'type' | 'color'> {
  text: string;
  icon?: ComponentType<SvgProps>;
}

const badges = new Map<string, BadgeConfig>([
  [LeadQuality.Hot, { text: 'Hot', type: 'primary', color: 'red', icon: IconLeadHot }],
  [LeadQuality.Warm, { text: 'Warm', type: 'primary', color: 'orange', icon: IconLeadWarm }],
  [LeadQuality.Newbie, { text: 'Newbie', type: 'primary', color: 'green', icon: IconLeadNew }],
  [LeadQuality.Old, { text: 'Old', type: 'primary', color: 'neutral', icon: IconLeadOld }],
  ['AGENT', { text: 'Agent', type: 'primary', color: 'neutral' }],
  ['SELLER', { text: 'Seller', type: 'secondary', color: 'neutral', icon: IconLeadSeller }],
]);

/** How a tag of a lead is drawn; nothing for one that has no badge. */
export const getBadgeConfig = (tag: string) => badges.get(tag.toUpperCase());

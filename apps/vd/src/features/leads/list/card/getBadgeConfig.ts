import type { BadgeProps } from '@tessel/badge';
import { IconLeadHot } from '@vd/kit/artwork/leads/IconLeadHot';
import { IconLeadNew } from '@vd/kit/artwork/leads/IconLeadNew';
import { IconLeadOld } from '@vd/kit/artwork/leads/IconLeadOld';
import { IconLeadSeller } from '@vd/kit/artwork/leads/IconLeadSeller';
import { IconLeadWarm } from '@vd/kit/artwork/leads/IconLeadWarm';
import type { ComponentType } from 'react';
import type { SvgProps } from 'react-native-svg';

interface BadgeConfig extends Pick<BadgeProps, 'type' | 'color'> {
  text: string;
  icon?: ComponentType<SvgProps>;
}

/** The names of the cards for how promising a lead is. */
const LeadQuality = {
  Hot: 'HOT',
  Warm: 'WARM',
  Normal: 'COLD',
  Old: 'OLD',
  Newbie: 'NEW',
} as const;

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

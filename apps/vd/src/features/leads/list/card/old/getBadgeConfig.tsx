import type { ColorToken } from '@tessel/theme';
import { IconPerson } from '@vd/artwork/leads/IconPerson';
import type { ReactElement } from 'react';
import { getBadgeConfig as getTesselBadge } from '../getBadgeConfig';

interface BadgeConfig {
  text: string;
  icon: ReactElement;
}

/** The same badges as a plain text beside an icon, all in one colour. */
export function getBadgeConfig(
  tag: string,
  color?: (token: ColorToken) => string,
): BadgeConfig | undefined {
  const badge = getTesselBadge(tag);
  if (!badge) return undefined;
  const Icon = badge.icon ?? IconPerson;
  return { text: badge.text, icon: <Icon fill={color?.('icon/active/secondary')} /> };
}

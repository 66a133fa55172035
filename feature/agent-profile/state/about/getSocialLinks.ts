import type { AgentProfileEntity } from '@core/local-database';
import { networks } from './networks';

/** The links that the profile shows; none at all when the agent's package holds no such links. */
export function getSocialLinks(profile: AgentProfileEntity['socialProfile'] | undefined) {
  if (!profile) return undefined;
  return networks.flatMap(({ icon, id, field }) => {
    const url = String(profile[field] ?? '').trim();
    return url ? [{ icon, url, id }] : [];
  });
}

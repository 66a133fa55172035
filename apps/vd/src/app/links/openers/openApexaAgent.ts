/*
 * Passes tab, query and objectId on as text, the tab in upper case, and leaves each undefined when
 * the link lacks it; slotType goes on as it came.
 */
import { Config } from '@core/env';
import { Countries } from '@vd/base/constants/markets';
import type { Query } from '@vd/base/links/addresses';
import { APEXA_AGENT } from '@vd/base/navigation/routes';
import type { LinkShell } from '../LinkShell';

/** Opens the placement that a link names. Thailand has none. */
export const openApexaAgent = (shell: LinkShell, { tab, query, objectId, slotType }: Query) => {
  if (Config.COUNTRY === Countries.Th) return;
  shell.openURL(APEXA_AGENT, {
    tabKey: tab?.toString().toUpperCase(),
    query: query?.toString(),
    objectId: objectId?.toString(),
    slotType,
  });
};

import { Config } from '@core/env';
import { Countries } from '@vd/shell/constants/markets';
import { APEXA_AGENT } from '@vd/shell/constants/routes';
import type { LinkShell } from '../LinkShell';
import type { Query } from '../readQuery';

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

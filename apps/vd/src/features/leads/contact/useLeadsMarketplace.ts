import { Config } from '@core/env';
import { Countries, type Marketplace, Marketplaces } from '@vd/base/constants/markets';
import { useStore } from '@vd/domain/useStore';
import { useMemo } from 'react';

/** The portals on which a lead's listing is linked. */
export function useLeadsMarketplace(isCrossListingActive?: boolean, marketplace?: string) {
  const isUnifiedApp = Boolean(useStore().features.data['unified-rvx-app']);
  return useMemo(
    () => leadMarketplaces({ isUnifiedApp, isCrossListingActive, marketplace }),
    [isUnifiedApp, isCrossListingActive, marketplace],
  );
}

/**
 * The portals on which an enquirer finds the listing. Only Malaysia has two, and only once agents
 * work on both in one app.
 */
export const leadMarketplaces = ({
  isUnifiedApp,
  isCrossListingActive,
  marketplace,
}: {
  isUnifiedApp: boolean;
  isCrossListingActive?: boolean;
  marketplace?: string;
}): Marketplace[] => {
  if (Config.COUNTRY !== Countries.My || !isUnifiedApp) return [Marketplaces.Vd];
  const portals = [Marketplaces.Vd, Marketplaces.Orl].filter(
    (portal) => isCrossListingActive || marketplace?.toLowerCase() === portal,
  );
  return portals.length > 0 ? portals : [Marketplaces.Vd];
};

import { useStore } from '@vd/shell/hooks/useStore';
import { useMemo } from 'react';
import { leadMarketplaces } from './leadMarketplaces';

/** The portals on which a lead's listing is linked. */
export function useLeadsMarketplace(isCrossListingActive?: boolean, marketplace?: string) {
  const isUnifiedApp = Boolean(useStore().features.data['unified-rvx-app']);
  return useMemo(
    () => leadMarketplaces({ isUnifiedApp, isCrossListingActive, marketplace }),
    [isUnifiedApp, isCrossListingActive, marketplace],
  );
}

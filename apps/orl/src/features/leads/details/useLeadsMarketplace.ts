import { useUser } from '@orl/domain/session/useUser';
import { type Marketplace, Marketplaces } from '../model/leadCodes';

/** The portals on which the listing of a lead is found, the main brand's first. */
export function useLeadsMarketplace(
  isCrossListingActive?: boolean | null,
  marketplace?: string | null,
): Marketplace[] {
  const isUnifiedApp = useUser().user?.featureToggle?.isUnifiedRVXAppEnabled;
  const portals = [Marketplaces.Vd, Marketplaces.Orl].filter(
    (portal) => isCrossListingActive || marketplace?.toLowerCase() === portal,
  );
  return isUnifiedApp && portals.length > 0 ? portals : [Marketplaces.Orl];
}

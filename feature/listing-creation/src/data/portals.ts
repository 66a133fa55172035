import { type BuildProfileId, brandOf, marketOf } from '@core/env';
import { Marketplace } from './listings-wrapper/codes';

/** The portals, that of the build first. */
export const getMarketplaceOrder = (profile: BuildProfileId): [Marketplace, Marketplace] =>
  brandOf(profile) === Marketplace.Orl
    ? [Marketplace.Orl, Marketplace.Vd]
    : [Marketplace.Vd, Marketplace.Orl];

/** The portal of the other brand. Only Malaysia has both. */
export const otherPortalOf = (profile: BuildProfileId) =>
  marketOf(profile) === 'my' ? getMarketplaceOrder(profile)[1] : undefined;

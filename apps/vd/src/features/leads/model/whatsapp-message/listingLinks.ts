import { pathOf } from '@core/http';
import { type Marketplace, Marketplaces } from '@vd/shell/constants/markets';
import { ORLBaseUrl } from '@vd/shell/constants/ORLBaseUrl';
import type { Environment } from '@vd/shell/constants/requests';
import { listingShareUrl, webHostUrl } from '@vd/shell/endpoints';

export interface ListingLinkOptions {
  portals: readonly Marketplace[];
  locale: string;
  environment: Environment;
  isShort: boolean;
}

/** Where an enquirer finds a listing, a line for each portal. */
export const listingLinks = (
  listingId: number | undefined,
  { portals, locale, environment, isShort }: ListingLinkOptions,
) => {
  if (listingId === undefined) return '';
  const short = pathOf`/l/${listingId}`;
  const links: Record<Marketplace, string> = {
    [Marketplaces.Vd]: isShort
      ? `${webHostUrl(locale)}${short}`
      : `${listingShareUrl(locale)}${pathOf`/${listingId}`}`,
    [Marketplaces.Orl]: `${ORLBaseUrl[environment]}${isShort ? short : pathOf`/listing/${listingId}`}`,
  };
  return portals.map((portal) => links[portal]).join('\n');
};

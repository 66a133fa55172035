import { shared, type World } from '../World';
import { priceText } from './listings';
import { isFound, type PortalListing, portalListingsOf, type Search } from './portalListings';

export interface Notification {
  notificationId: string;
  type: 'listing_addition' | 'listing_price_change';
  createdAt: string;
  listing: PortalListing;
  priceChange?: { text: string; type: 'increase' | 'decrease' };
  cobrokeEnquiryDate: string | null;
}

export interface Watchlist {
  watchlistId: string;
  agentId: number;
  watchlistName: string;
  selectionCriteria: Search;
  selectionCriteriaText: string;
  locationDisplayText?: string;
  notifyOn: { listingAddition: boolean; listingPriceChange: boolean };
  notifications: Notification[];
  unread: number;
}

const hour = 3_600_000;

/** Every third is a change of price. */
function notificationsOf(world: World, watchlistId: string, criteria: Search): Notification[] {
  return portalListingsOf(world)
    .filter((listing) => isFound(listing, criteria))
    .slice(0, 45)
    .map((listing, index) => {
      const isChange = index % 3 === 2;
      const type = index % 2 ? 'increase' : 'decrease';
      return {
        notificationId: `${watchlistId}-${index}`,
        type: isChange ? 'listing_price_change' : 'listing_addition',
        createdAt: new Date(Date.now() - (1 + index * 15) * hour).toISOString(),
        listing,
        ...(isChange && {
          priceChange: {
            text: `${type === 'increase' ? '+' : '-'}${priceText(world, {
              ...listing,
              price: Math.round(listing.price / 20_00) * 100 || 50,
            })}`,
            type,
          },
        }),
        cobrokeEnquiryDate: null,
      };
    });
}

const clients = {
  sg: ['Mrs Lim', 'Daniel'],
  my: ['Puan Salmah', 'Farid'],
  th: ['Khun Ploy', 'Somchai'],
};

/** Each is for a client, or for none. */
const seeds: [name: string, text: string, criteria: Search, unread: number][] = [
  [
    'condo to buy',
    'Condominiums for sale, 2 to 4 bedrooms',
    { market: 'residential', listingType: 'sale', propertyTypeGroup: 'N', bedrooms: '2,3,4' },
    7,
  ],
  [
    'home to rent near work',
    'Homes for rent, 1 to 3 bedrooms',
    { market: 'residential', listingType: 'rent', bedrooms: '1,2,3' },
    3,
  ],
  [
    'Houses with a garden',
    'Landed houses for sale, 4 or more bedrooms',
    { market: 'residential', listingType: 'sale', propertyTypeGroup: 'L', bedrooms: '4,5' },
    0,
  ],
];

let latestId = 5100;

/** A new watchlist has found nothing yet, unless it is an older one. */
export function createWatchlist(
  world: World,
  given: Omit<Watchlist, 'watchlistId' | 'notifyOn' | 'notifications' | 'unread'>,
  unread?: number,
): Watchlist {
  latestId += 1;
  const watchlistId = String(latestId);
  return {
    ...given,
    watchlistId,
    notifyOn: { listingAddition: unread !== undefined, listingPriceChange: false },
    notifications:
      unread === undefined ? [] : notificationsOf(world, watchlistId, given.selectionCriteria),
    unread: unread ?? 0,
  };
}

/** The watchlists of all agents, the newest first. Only the first agent begins with some. */
export const watchlistsOf = shared((world): Watchlist[] =>
  seeds.map(([name, selectionCriteriaText, selectionCriteria, unread], index) => {
    const client = clients[world.settings.COUNTRY][index];
    return createWatchlist(
      world,
      {
        agentId: world.agents[0]?.user.agentId ?? 0,
        watchlistName: client ? `${client}: ${name}` : name,
        selectionCriteriaText,
        selectionCriteria,
      },
      unread,
    );
  }),
);

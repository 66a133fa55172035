import type { ValueOf } from '@vd/base/constants/ValueOf';

export const NotificationTypeEnum = {
  All: 'all',
  ListingPriceChange: 'listing_price_change',
  ListingAddition: 'listing_addition',
} as const;
export type NotificationType = ValueOf<typeof NotificationTypeEnum>;

export const PriceChangeEnum = { Increase: 'increase' } as const;

/** Tells the watchlist service which app a change comes from. */
export const PLATFORM_SOURCE = 'deskora_app';

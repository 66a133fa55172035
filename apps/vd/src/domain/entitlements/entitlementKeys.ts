// Product and feature names as the entitlement service writes them.

export const EntitlementProductKey = {
  LeadManagement: 'leadManagement',
  Trendwell: 'trendwell',
  ZipponPro: 'zipponPro',
  PromotedListing: 'promotedListing',
} as const;

export const RvxFeatureKey = {
  LeadQuality: 'leadQuality',
  Download: 'download',
  LeadInsights: 'leadInsights',
  Label: 'label',
  LeadEnquirerType: 'leadEnquirerType',
} as const;

export const TrendwellFeatureKey = {
  MassCobroke: 'massCobroke',
  Share: 'share',
  PriceChange: 'priceChange',
  HourlyPushNotification: 'hourlyPushNotifications',
} as const;

export const ZipponProFeatureKey = { Access: 'access' } as const;
export const PromotedListingFeatureKey = { Access: 'access' } as const;

/** The features of a product, and whether the agent's package holds them. */
export type ProductEntitlements = Readonly<Record<string, boolean>>;
export type Entitlements = Readonly<Record<string, ProductEntitlements>>;

const withheld = (features: Record<string, string>): ProductEntitlements =>
  Object.fromEntries(Object.values(features).map((feature) => [feature, false]));

/** Until the service has answered, an agent has no right. */
export const initialEntitlementData: Entitlements = {
  [EntitlementProductKey.LeadManagement]: withheld(RvxFeatureKey),
  [EntitlementProductKey.Trendwell]: withheld(TrendwellFeatureKey),
  [EntitlementProductKey.ZipponPro]: withheld(ZipponProFeatureKey),
  [EntitlementProductKey.PromotedListing]: withheld(PromotedListingFeatureKey),
};

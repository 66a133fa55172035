import {
  RvxFeatureKey,
  TrendwellFeatureKey,
  ZipponProFeatureKey,
} from '@vd/domain/entitlements/entitlementKeys';

/** The keys of a title and a description. */
type Benefit = readonly [title: string, description: string];

/** What the upgrade screen says of the features of a product, by their keys. */
export interface PackageFeatures {
  labels: Record<string, string>;
  benefits: Record<string, Benefit[]>;
}

const upgradeBenefit =
  (name: string) =>
  (number: number): Benefit => [
    `upgrade.screen.benefit.${name}.${number}.title`,
    `upgrade.screen.benefit.${name}.${number}.description`,
  ];

const download = upgradeBenefit('download');
const hourlyNotification = upgradeBenefit('hourlyNotification');
const priceChange = upgradeBenefit('priceChanges');
const zipponPro = (number: number): Benefit => [
  `ad_product.zippon-pro.unlock.benefit.${number}.title`,
  `ad_product.zippon-pro.unlock.benefit.${number}.desc`,
];

export const leadManagement: PackageFeatures = {
  labels: {
    [RvxFeatureKey.LeadQuality]: 'lead.filter.lead.quality',
    [RvxFeatureKey.LeadInsights]: 'lead.details.insights',
    [RvxFeatureKey.LeadEnquirerType]: 'lead.enquirer.type',
    [RvxFeatureKey.Download]: 'lead.download',
    [RvxFeatureKey.Label]: 'lead.labels',
  },
  benefits: {
    [RvxFeatureKey.Download]: [1, 2, 3].map(download),
  },
};

export const trendwell: PackageFeatures = {
  labels: {
    [TrendwellFeatureKey.MassCobroke]: 'trendwell.masscobroke.button',
    [TrendwellFeatureKey.Share]: 'common.share',
    [TrendwellFeatureKey.PriceChange]: 'trendwell.watchlist_notifications.price_changes',
    [TrendwellFeatureKey.HourlyPushNotification]:
      'upgrade.screen.entitlement.push_notification.title',
  },
  benefits: {
    [TrendwellFeatureKey.MassCobroke]: [2, 3].map(download),
    [TrendwellFeatureKey.Share]: [2, 3].map(download),
    [TrendwellFeatureKey.HourlyPushNotification]: [hourlyNotification(1), ...[2, 3].map(download)],
    [TrendwellFeatureKey.PriceChange]: [priceChange(1), ...[2, 3].map(download)],
  },
};

export const zipponProPackage: PackageFeatures = {
  labels: { [ZipponProFeatureKey.Access]: 'adproduct.zippon_pro.name' },
  benefits: { [ZipponProFeatureKey.Access]: [1, 2, 3].map(zipponPro) },
};

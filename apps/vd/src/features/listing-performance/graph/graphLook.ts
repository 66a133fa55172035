import type { OverviewCard } from '@core/services/agent-insights/performanceCodes';
import type { ColorToken } from '@tessel/theme';
import type { ChartPoint } from '@vd/domain/listing/performance/chartDataOf';

/** The line of each card. */
export const chartColors: Record<OverviewCard, ColorToken> = {
  impressions: 'fill/charts/blue',
  views: 'fill/brand/teal',
  leads: 'fill/charts/orange',
};
export const priceColor: ColorToken = 'fill/error/primary';

export interface ProductMark {
  /** Of its name in the legend. */
  label: string;
  runs: (day: ChartPoint) => boolean;
  color: ColorToken;
  /** Fills the day. */
  isWide?: boolean;
  /** Stands out from others of its colour. */
  isStrong?: boolean;
  isSingaporeOnly?: boolean;
}

const promoted: ProductMark = {
  label: 'promo',
  runs: (day) => !!day.promoted,
  color: 'fill/charts/lightgold',
  isWide: true,
  isSingaporeOnly: true,
};

/** How the days of paid products are marked, in the order of the legend. */
export const productMarks = (isZipponProApart: boolean): ProductMark[] =>
  isZipponProApart
    ? [
        {
          label: 'zipponPro',
          runs: (day) => !!day.zipponPro,
          color: 'fill/brand/purple',
          isStrong: true,
          isSingaporeOnly: true,
        },
        { label: 'boost', runs: (day) => !!(day.boost || day.zippon), color: 'fill/brand/purple' },
        { label: 'repost', runs: (day) => !!day.repost, color: 'fill/charts/gray' },
        promoted,
      ]
    : [
        {
          label: 'zipponBoostRepost',
          runs: (day) => !!(day.boost || day.zippon || day.repost),
          color: 'fill/brand/purple',
        },
        promoted,
      ];

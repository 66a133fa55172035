import { Config } from '@core/env';
import type { PerformanceStatusCode } from '@vd/base/constants/listingCodes';
import { Countries } from '@vd/base/constants/markets';
import { type ProductType, ProductTypes } from '@vd/base/constants/productCodes';
import { creditText } from '@vd/base/utilities/text/creditText';
import type { FormatMessage } from '@vd/base/utilities/text/FormatMessage';
import type { ManagedListing } from '../ManagedListing';
import { getProductCharge } from '../products/prices';
import type { AdProduct } from './AdProduct';
import { PerformanceSuggestion } from './PerformanceSuggestion';

const statuses = new Map<string | undefined, string>([
  ['avg', 'performance.status.avg'],
  ['below-avg', 'performance.status.below.avg'],
  ['lead', 'performance.status.lead'],
  ['near-lead', 'performance.status.make.lead'],
] satisfies [PerformanceStatusCode, string][]);

export const getListingPerformanceStatus = (
  status: string | undefined,
  formatMessage: FormatMessage,
) => {
  const id = statuses.get(status);
  return id ? formatMessage({ id }) : '-';
};

interface Advice {
  text: string;
  button: string;
  /** What the advice sells. A listing that already has it needs no advice. */
  product?: ProductType;
}

const advices = new Map<string | undefined, Advice>([
  [
    PerformanceSuggestion.EditCover,
    {
      text: 'performance.recommendation.edit.cover',
      button: 'performance.recommendation.btn.edit.cover',
    },
  ],
  [
    PerformanceSuggestion.IncScr,
    {
      text: 'performance.recommendation.inc.scr',
      button: 'performance.recommendation.btn.inc.scr',
    },
  ],
  [
    PerformanceSuggestion.RankedLumeno,
    {
      text: 'performance.recommendation.ranked_lumeon',
      button: 'performance.recommendation.btn.ranked_lumeno',
      product: ProductTypes.RankedLumeno,
    },
  ],
  [
    PerformanceSuggestion.Boost,
    {
      text: 'performance.recommendation.boost',
      button: 'performance.recommendation.btn.boost',
      product: ProductTypes.BoostV2,
    },
  ],
  [
    PerformanceSuggestion.Repost,
    {
      text: 'performance.recommendation.repost',
      button: 'performance.recommendation.btn.repost',
      product: ProductTypes.Repost,
    },
  ],
]);

/** Thailand has other words for a repost that costs credits. */
const paidRepost: Advice = {
  text: 'performance.recommendation.paid_repost',
  button: 'performance.recommendation.btn.paid_repost',
  product: ProductTypes.Repost,
};

const adviceOf = (
  suggestion: string | undefined,
  charges: ManagedListing['charges'],
  products: AdProduct[] = [],
) => {
  const advice = advices.get(suggestion);
  const product = products.find(({ productType }) => productType === advice?.product);
  if (advice?.product !== ProductTypes.Repost) return product?.isActive ? undefined : advice;
  const isPaid = product !== undefined && (getProductCharge(charges, product) ?? 0) > 0;
  return isPaid && Config.COUNTRY === Countries.Th ? paidRepost : advice;
};

/** What the agent should do for the listing; empty when there is nothing. */
export const getListingPerformanceRecomendation = (
  suggestion: string | undefined,
  charges: ManagedListing['charges'],
  products: AdProduct[] | undefined,
  formatMessage: FormatMessage,
) => {
  const advice = adviceOf(suggestion, charges, products);
  return advice ? formatMessage({ id: advice.text }) : '';
};

/** The label of the button that does it, with the credits that it costs. */
export const getListingPerformanceCTA = (
  suggestion: string | undefined,
  charges: ManagedListing['charges'],
  products: AdProduct[] | undefined,
  formatMessage: FormatMessage,
) => {
  const advice = adviceOf(suggestion, charges, products);
  if (!advice) return '';
  const { button, product } = advice;
  if (!product) return formatMessage({ id: button });
  const charge =
    getProductCharge(charges, { productType: product }) ??
    (product === ProductTypes.RankedLumeno
      ? getProductCharge(charges, { productType: ProductTypes.Lumeno })
      : undefined) ??
    0;
  return formatMessage({ id: button }, { price: creditText(charge, formatMessage) });
};

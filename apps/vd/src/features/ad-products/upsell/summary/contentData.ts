/*
 * Builds the list of cards for the summary: one general card first, then one for each eligibility
 * entry in the given order. The current state of a product decides between the active texts, with
 * an end date and the price, and the inactive ones, with a multiplier and a button to buy. Entries
 * that are not eligible stay in the list with the flag passed on, so a caller that wants only
 * eligible ones has to filter.
 */
import type { TesselIcon } from '@tessel/icons';
import { formatSimpleDayMonth } from '@vd/base/utilities/dates/shortDates';
import type { FormatMessage } from '@vd/base/utilities/text/FormatMessage';
import {
  type Eligibility,
  MultiplierType,
  type ProductState,
  ProductType,
  type UpsellContent,
} from '@vd/domain/listing/products/upsellConstants';
import { Leads } from '@vd/kit/artwork/leads/Leads';
import { Flash } from '@vd/kit/artwork/products/Flash';
import { PromotedListing } from '@vd/kit/artwork/products/PromotedListing';

export interface SummaryItem {
  /**
   * Taken from the product, so eligibleProducts must not name one twice if the keys are to stay
   * unique.
   */
  key: string;
  id: string;
  title: string;
  description: string;
  icon: TesselIcon;
  eligible: boolean;
  /** Empty when there is nothing left to buy. */
  buttonText?: string;
  onButtonPress?: () => void;
}

interface ContentDataOptions {
  formatMessage: FormatMessage;
  eligibleProducts: readonly Eligibility[];
  upsellContent: UpsellContent;
  products: readonly ProductState[];
  handleZipponModal: () => void;
  handlePromoteModal: () => void;
  /** Whether a promotion is paid with ad credits. */
  adCreditsEnabled: boolean;
}

/** What the listing has, and what it could have. */
export function contentData({
  formatMessage,
  eligibleProducts,
  upsellContent,
  products,
  handleZipponModal,
  handlePromoteModal,
  adCreditsEnabled,
}: ContentDataOptions): SummaryItem[] {
  const { adCreditPrice, promotedConfig, promotedMultiplier, zipponMultiplier } = upsellContent;
  const text = (id: string, values?: Record<string, string | number>) =>
    formatMessage({ id: `upsell.summary.content.${id}` }, values);

  const itemOf = ({ product, eligible }: Eligibility): SummaryItem => {
    const known = products.filter(({ productType }) => productType === product);
    // Several states may exist for one product; an active one wins even if an inactive one comes
    // first. With none at all, status is undefined and the product counts as inactive.
    const status = known.find((one) => one.isActive) ?? known[0];
    const isActive = !!status?.isActive;
    const isZippon = product === ProductType.Zippon;
    const isPromoted = product === ProductType.PromotedListing;
    const gain = isZippon ? MultiplierType.Leads : MultiplierType.Views;
    const { value } = isZippon ? zipponMultiplier : promotedMultiplier;
    const { budget = 0 } = promotedConfig;
    // A budget of 5 reads 5 in ad credits and 5.00 otherwise.
    const promotedPrice = adCreditsEnabled ? budget : budget.toFixed(2);
    // When this comes out empty, an active product takes the title key ending in active.endless,
    // and no date value is passed.
    const date = formatSimpleDayMonth(status?.endDate);
    return {
      key: product,
      id: isZippon ? 'zippon-summary' : isPromoted ? 'promote-summary' : 'leads-default',
      title: text(
        `${product}.title.${isActive ? `active${date ? '' : '.endless'}` : 'inactive'}`,
        date ? { date } : undefined,
      ),
      description: isActive
        ? text(`${product}.description.active${isPromoted && adCreditsEnabled ? '.ac' : ''}`, {
            price: isZippon ? adCreditPrice : promotedPrice,
          })
        : text(`${product}.description.inactive.${gain}`, { multiplier: value || 0 }),
      icon: isPromoted ? PromotedListing : Flash,
      eligible,
      buttonText: isActive ? '' : text(`${product}.cta.activate`),
      onButtonPress: isZippon ? handleZipponModal : handlePromoteModal,
    };
  };

  return [
    {
      key: 'none',
      id: 'leads-summary',
      title: text('default.title'),
      description: text('default.description'),
      icon: Leads,
      eligible: true,
    },
    ...eligibleProducts.map(itemOf),
  ];
}

import { useStore } from '@vd/shell/hooks';
import { useLocalize } from '@vd/shell/locale';
import { numberSeparatorFormatterV2 } from '@vd/shell/utilities/numbers';
import { amountOf } from '../store/ListingPerformanceInsightsService';
import { useSelectedListing } from '../store/useSelectedListing';

/** The listing that is shown, and the price that is in the field. */
export function usePriceChange() {
  const { listingPerformanceInsightsService } = useStore();
  const { formatMessage } = useLocalize();
  const { data, newSellingPrice } = listingPerformanceInsightsService;
  const listing = useSelectedListing(data.listingId);
  const present = numberSeparatorFormatterV2(listing?.price?.value);
  const typed = newSellingPrice ?? present;
  const price = amountOf(typed);
  return {
    listing,
    present,
    typed,
    price,
    isNew: price > 0 && price !== listing?.price?.value,
    /** To the last digit, as prices that are to be typed or confirmed must be. */
    inCurrency: (amount: string) =>
      `${formatMessage({ id: 'adjust_price_modal.priceLabel' })} ${amount}`,
  };
}

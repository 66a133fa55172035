import { Config } from '@core/env';
import { NOOP } from '@vd/shell/constants/defaults';
import { Countries } from '@vd/shell/constants/markets';
import { useStore } from '@vd/shell/hooks';
import { useLocalize } from '@vd/shell/locale';
import type { ManagedListing } from '../../model';
import { getListingTitle } from '../facts/getListingTitle';
import { getRepostErrorCodesToDescription } from './getRepostErrorCodesToDescription';
import { useOutcomes } from './useOutcomes';

interface Repost {
  listing: ManagedListing;
  /** The credits that the agent has seen. */
  charge: number;
  origin: string;
}

/** The listings on their way to the top. None is paid for twice. */
const running = new Set<number>();

/** What is done with a product of a listing, whichever screen offers it. */
export function useAdProductsOptions() {
  const { adProducts, listings, balanceCredit, netinfo } = useStore();
  const { formatMessage, locale } = useLocalize();
  const { tell, tellFailure } = useOutcomes();

  const showReposted = ({ listing, charge }: Repost) => {
    balanceCredit.getAvailableCredit();
    if (Config.COUNTRY === Countries.Sg) balanceCredit.fetchCreditInfo();
    const isExtended = Config.COUNTRY === Countries.Th && charge === 0;
    const id = isExtended ? 'ad_product.extend_successfully' : 'ad_product.repost_successfully';
    tell(formatMessage({ id }, { listingTitle: getListingTitle(listing, locale) }));
  };

  return {
    async repost(request: Repost, removeFromList = false, onReposted?: () => void) {
      const { listing, charge, origin } = request;
      const { id, statusCode } = listing;
      if (running.has(id)) return;
      running.add(id);
      let isAnswered = false;
      const reload = () =>
        listings.updateListingAfterRepost(id, false, NOOP, NOOP, false, false, statusCode);
      await adProducts.repostListing(
        { listingId: id, charge, origin },
        () => {
          isAnswered = true;
          if (removeFromList) listings.removeListingFromList(id);
          else reload();
          onReposted?.();
          showReposted(request);
        },
        (status) => {
          isAnswered = true;
          const reason = status && getRepostErrorCodesToDescription(status, formatMessage, listing);
          tellFailure(reason || undefined);
        },
      );
      adProducts.enableRepostProductButton();
      running.delete(id);
      // Nobody knows whether it was done. That the phone is offline is said by the shell.
      if (isAnswered || netinfo.isSnackbarVisible) return;
      tellFailure();
      reload();
    },
  };
}

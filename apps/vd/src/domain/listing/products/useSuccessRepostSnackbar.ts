import { Config } from '@core/env';
import { Countries } from '@vd/base/constants/markets';
import { useOutcomes } from '@vd/base/hooks/useOutcomes';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { validations } from '@vd/base/utilities/validation/validations';

interface Repost {
  charge: number;
  listingTitle: string;
}

/** Says that a listing is at the top again. In Thailand one that costs nothing is only extended. */
export function useSuccessRepostSnackbar() {
  const { tell } = useOutcomes();
  const { formatMessage } = useLocalize();
  return {
    show({ charge, listingTitle }: Repost) {
      const isExtended = Config.COUNTRY === Countries.Th && charge === 0;
      const id = isExtended ? 'ad_product.extend_successfully' : 'ad_product.repost_successfully';
      tell(formatMessage({ id }, { listingTitle }), { strong: validations.regexListingActions });
    },
  };
}

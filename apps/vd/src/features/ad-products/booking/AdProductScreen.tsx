import { useLeave } from '@core/navigation';
import { findProduct } from '@vd/features/listings/card/facts/findProduct';
import type { ManagedListing } from '@vd/features/listings/model';
import { LoadingContent } from '@vd/kit/loading-content';
import { ServerErrorView } from '@vd/kit/server-error-view';
import type { ProductType } from '@vd/shell/constants/productCodes';
import { useStore } from '@vd/shell/hooks';
import { useOutcomes } from '@vd/shell/hooks/useOutcomes';
import { useLocalize } from '@vd/shell/locale';
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { getProductNameId } from '../adProducts';
import { RefusedProduct } from './RefusedProduct';
import { useValidation } from './useValidation';
import { ValidProduct } from './ValidProduct';

interface Props {
  route: {
    params: {
      listing: ManagedListing;
      productType: ProductType;
      /** Where the agent came from. */
      isActionMadeFromPerformanceScreen?: boolean;
      isOpenedFromEditor?: boolean;
    };
  };
}

/** Books a product for a listing or, once it runs, changes its renewal. */
export const AdProductScreen = observer(({ route: { params } }: Props) => {
  const { balanceCredit, listings } = useStore();
  const { formatMessage } = useLocalize();
  const { tell } = useOutcomes();
  const leave = useLeave();
  const { productType, isActionMadeFromPerformanceScreen, isOpenedFromEditor } = params;
  const listing = listings.getListingById(params.listing.id) ?? params.listing;
  const [product] = useState(() => findProduct(listing, productType) ?? { productType });
  const { state, field, validate } = useValidation(listing.id, productType, !product.isActive);

  useEffect(() => void balanceCredit.getAvailableCredit(), [balanceCredit]);

  const showBooked = () => {
    leave();
    const name = formatMessage({ id: getProductNameId(productType) });
    tell(formatMessage({ id: 'ad_product.booked' }, { product: name }));
  };

  if (state === 'asking') return <LoadingContent id="ad-product-loading" />;
  if (state === 'failed') return <ServerErrorView onPressTryAgain={validate} />;
  if (state === 'refused') {
    return (
      <RefusedProduct listing={listing} isOpenedFromEditor={isOpenedFromEditor} field={field} />
    );
  }
  return (
    <ValidProduct
      listing={listing}
      product={product}
      isActionMadeFromPerformanceScreen={isActionMadeFromPerformanceScreen}
      onSuccessActivate={showBooked}
      onFailure={leave}
    />
  );
});

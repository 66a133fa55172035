import { useLocalize } from '@vd/base/locale/useLocalize';
import type { AdProduct } from '@vd/domain/listing/ad-products/AdProduct';
import { getIsCommercialLumenoSunsetWarningAvailable } from '@vd/domain/listing/ad-products/lumenoSunset';
import type { ManagedListing } from '@vd/domain/listing/ManagedListing';
import { useAdProductStyles } from '@vd/domain/listing/products/styles';
import { useStore } from '@vd/domain/useStore';
import { injectViewId } from '@vd/kit/injectViewId';
import { boldMarkup } from '@vd/kit/text/boldMarkup';
import { WarningBulk } from '@vd/kit/WarningBulk';
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';

interface Props {
  listing: ManagedListing;
  product: AdProduct;
}

/** Tells an agent that Lumeno goes for commercial listings. */
export const CommercialLumenoSunsetWarning = observer(({ listing, product }: Props) => {
  const { features } = useStore();
  const { lumenoWarning: styles } = useAdProductStyles();
  const { formatMessage } = useLocalize();
  if (!getIsCommercialLumenoSunsetWarningAvailable(features.data, listing, product)) return null;

  const marked = {
    pattern: /<tab>.*<\/tab>/gi,
    renderText: (match: string) => match.replace(/<\/?(tab|b)>/gi, ''),
    style: styles.link,
  };
  return (
    <View {...injectViewId('commercial-lumeno-phasing-out-warning')}>
      <WarningBulk
        id="goodbye-lumeno-valid-product"
        title={formatMessage({ id: 'ad_product.commercial_lumeno_phasing_out.title' })}
        description={formatMessage({
          id: 'ad_product.commercial_lumeno_phasing_out.description_full',
        })}
        descriptionParsedTextProps={{ parse: [marked, boldMarkup(styles.bold)] }}
      />
    </View>
  );
});
CommercialLumenoSunsetWarning.displayName = 'CommercialLumenoSunsetWarning';

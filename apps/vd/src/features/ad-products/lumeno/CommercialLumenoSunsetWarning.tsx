import {
  type AdProduct,
  getIsCommercialLumenoSunsetWarningAvailable,
  type ManagedListing,
} from '@vd/features/listings/model';
import { injectViewId } from '@vd/kit/test-ids';
import { boldMarkup } from '@vd/kit/text';
import { WarningBulk } from '@vd/kit/warning-bulk';
import { useStore } from '@vd/shell/hooks';
import { useLocalize } from '@vd/shell/locale';
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { useAdProductStyles } from '../styles';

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

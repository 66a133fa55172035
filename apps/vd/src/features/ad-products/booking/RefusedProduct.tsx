import type { ManagedListing } from '@vd/features/listings/model';
import { Button } from '@vd/kit/button';
import { IconDeskora } from '@vd/kit/icon-font';
import { Text } from '@vd/kit/text';
import { useLocalize } from '@vd/shell/locale';
import { View } from 'react-native';
import { useAdProductStyles } from '../styles';
import { useFixListing } from './useFixListing';

interface Props {
  listing: ManagedListing;
  isOpenedFromEditor?: boolean;
  /** What is in the way: a field of the listing, or the photo of the agent. */
  field?: string;
}

/** Says why a product cannot be booked, and leads to where that can be changed. */
export function RefusedProduct({ listing, isOpenedFromEditor, field }: Props) {
  const { refusedProduct: styles } = useAdProductStyles();
  const { formatMessage } = useLocalize();
  const fix = useFixListing(listing, isOpenedFromEditor);
  const reason = field === 'photo' ? 'photo' : 'listing';
  return (
    <View style={styles.container}>
      <IconDeskora name={IconDeskora.icons.WarningOutlined} style={styles.icon} />
      <Text type={Text.types.H3}>{formatMessage({ id: 'ad_product.refused.title' })}</Text>
      <Text type={Text.types.BodyRegular2} style={styles.description}>
        {formatMessage({ id: `ad_product.refused.${reason}.description` })}
      </Text>
      <Button
        id="ad-product-error-cta"
        size={Button.sizes.Large}
        title={{ name: formatMessage({ id: `ad_product.refused.${reason}.action` }) }}
        onPress={() => fix(field)}
      />
    </View>
  );
}

import type { IconName } from '@vd/shell/constants/Icons';
import { Icons } from '@vd/shell/constants/Icons';
import { type ProductType, ProductTypes } from '@vd/shell/constants/productCodes';
import { useLocalize } from '@vd/shell/locale';
import { View } from 'react-native';
import type { ManagedListing } from '../../model';
import { convertRepostUnitTime, textShouldBeHighlighted } from './convertRepostUnitTime';
import { getExpiryEntries } from './getExpiryEntries';
import { getExpiryMessageId } from './getExpiryMessageId';
import { ListCardExpiry } from './ListCardExpiry';

const icons: Partial<Record<ProductType, IconName>> = {
  [ProductTypes.Repost]: Icons.Change,
  [ProductTypes.Boost]: Icons.Boost,
  [ProductTypes.BoostV2]: Icons.Boost,
  [ProductTypes.Lumeno]: Icons.Lumeno,
  [ProductTypes.RankedLumeno]: Icons.Lumeno,
  [ProductTypes.Zippon]: Icons.Zippon,
  [ProductTypes.ZipponPro]: Icons.ZipponPro,
};

/** The products of a listing that have ended, a line each. */
export function AdProductExpiry({ id, listing }: { id: string; listing: ManagedListing }) {
  const { formatMessage } = useLocalize();
  const entries = getExpiryEntries(listing);
  if (entries.length === 0) return null;
  return (
    <View>
      {entries.map((entry) => {
        const { productType, time } = entry;
        const isRepost = productType === ProductTypes.Repost;
        return (
          <ListCardExpiry
            key={`${productType}-${time}`}
            id={id}
            productType={productType}
            icon={icons[productType]}
            iconStyle={isRepost ? 'normal' : 'rounded'}
            description={formatMessage(
              { id: getExpiryMessageId(listing, entry) },
              { date: convertRepostUnitTime(time, formatMessage) },
            )}
            isHighlighted={isRepost && textShouldBeHighlighted(time)}
          />
        );
      })}
    </View>
  );
}

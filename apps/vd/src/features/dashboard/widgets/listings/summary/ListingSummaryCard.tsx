import { IconDeskora } from '@vd/kit/icon-font';
import { Text } from '@vd/kit/text';
import { Touchable } from '@vd/kit/touchable';
import { type IconName, Icons } from '@vd/shell/constants/Icons';
import { readQuery } from '@vd/shell/links';
import { useTheme } from '@vd/shell/theme';
import { View } from 'react-native';
import type { CountItem } from '../ItemList';

const productIcons: Partial<Record<string, IconName>> = {
  isBoosted: Icons.Boost,
  isLumeno: Icons.Lumeno,
  isRankedLumeno: Icons.Lumeno,
  isZippon: Icons.Zippon,
  isZipponPro: Icons.ZipponPro,
};

export interface ListingFilter {
  status_code?: string;
  products?: string;
}

/** What of an address filters My Listings. */
const filterOf = (cta?: string): ListingFilter => {
  if (!cta) return { status_code: 'ACT' };
  const { status_code, products } = readQuery(cta);
  return {
    ...(status_code && { status_code: String(status_code) }),
    ...(products && { products: String(products) }),
  };
};

interface Props {
  item: CountItem;
  onPress: (filter: ListingFilter) => void;
}

/** How many listings there are of a kind, which leads to them. */
export function ListingSummaryCard({ item: { name, value = 0, cta }, onPress }: Props) {
  const { listingStyle } = useTheme();
  const filter = filterOf(cta);
  return (
    <Touchable disabled={value === 0} style={listingStyle.card} onPress={() => onPress(filter)}>
      <View style={listingStyle.cardRow}>
        <Text type={Text.types.H1} style={value === 0 && listingStyle.none}>
          {value}
        </Text>
        <IconDeskora
          name={productIcons[filter.products ?? ''] ?? Icons.ChevronRight}
          style={listingStyle.cardIcon}
        />
      </View>
      <Text type={Text.types.BodyRegular2} numberOfLines={2}>
        {name}
      </Text>
    </Touchable>
  );
}

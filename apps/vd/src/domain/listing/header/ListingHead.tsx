import { useLocalize } from '@vd/base/locale/useLocalize';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { CardListing } from '../facts/CardListing';
import { getCoverPhoto } from '../facts/getCoverPhoto';
import { getListingTitle } from '../facts/getListingTitle';
import { CoverPhoto } from './CoverPhoto';
import { ListCardHeader } from './ListCardHeader';
import { useCardStyles } from './styles';

interface Props {
  listing: CardListing;
  style?: StyleProp<ViewStyle>;
}

/** The listing with which a page does something, at the top of that page. */
export function ListingHead({ listing, style }: Props) {
  const { listingCard: styles } = useCardStyles();
  const { locale } = useLocalize();
  return (
    <View style={[styles.container, styles.head, style]}>
      <CoverPhoto address={getCoverPhoto(listing)} />
      <ListCardHeader item={listing} title={getListingTitle(listing, locale) || `${listing.id}`} />
    </View>
  );
}

import { StoreProvider } from '@vd/state';
import { AppStore } from '@vd/state/AppStore';
import { StyleSheet, View } from 'react-native';
import { ListingCard, type ListingCardProps, ListingCardsProvider } from '.';

const photo =
  'data:image/svg+xml;utf8,<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 9 9"><rect width="9" height="9" fill="teal"/></svg>';
const store = new AppStore();
store.features.data = { performanceListingInsights: true };
const inDays = (days: number) => ({ unix: Date.now() / 1000 + days * 86400 });

const listing: ListingCardProps['listing'] = {
  id: 24010002,
  statusCode: 'ACT',
  typeCode: 'sale',
  typeText: 'For Sale',
  localizedTitle: 'Parkway Crest, 3-bedroom Condominium',
  location: { fullAddress: '23 Marine Parade Road' },
  property: { id: 1, typeText: 'Condominium' },
  sizes: { bedrooms: { value: 3 }, floorArea: [{ text: '1,184 sqft' }] },
  price: { pretty: 'S$ 2,380,000' },
  media: { cover: { V550: photo } },
  dates: { expiry: inDays(40), lastPosted: inDays(-12) },
  leadsCount: { unread: 3, total: 9 },
};

export const Active = () => (
  <StoreProvider value={store}>
    <ListingCardsProvider>
      <View style={styles.list}>
        <ListingCard listing={listing} listingPosition={1} />
        <ListingCard
          listing={{
            ...listing,
            products: [
              { productType: 'repost' },
              { productType: 'auto-repost', isPaused: true },
              { productType: 'boost-v2', isActive: true, isAuto: true },
            ],
            listingIssues: Promise.resolve({ 24010002: [{ code: 'missing_required_fields' }] }),
          }}
          listingPosition={2}
        />
      </View>
    </ListingCardsProvider>
  </StoreProvider>
);

const styles = StyleSheet.create({ list: { marginHorizontal: -16 } });

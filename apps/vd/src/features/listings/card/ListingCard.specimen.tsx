import { NavigationContainer } from '@react-navigation/native';
import { AppStore } from '@vd/domain/AppStore';
import type { ManagedListing } from '@vd/domain/listing/ManagedListing';
import { StoreProvider } from '@vd/domain/StoreProvider';
import { StyleSheet, View } from 'react-native';
import type { ListingCardProps } from './ListingCard';
import { ListingCard } from './ListingCard';
import { ListingCardsProvider } from './ListingCardsProvider';
import { specimenListing as listing } from './specimenListing';

function createStore(hasTip: boolean) {
  const store = new AppStore();
  store.features.data = { performanceListingInsights: true, 'lmv2-show-ai-video': true };
  store.balanceCredit.data = 10;
  store.balanceCredit.fetchInfo.end();
  store.listings.totalListingsUnderSelectedStatusCode = 1;
  // The stores would otherwise have back what one of them has kept.
  store.ready.then(() => {
    store.appState.hasListingAvailabilityTipShown = !hasTip;
  });
  return store;
}
const store = createStore(false);
const storeWithTip = createStore(true);

const { products = [] } = listing;
const running = (...types: string[]) =>
  products.map((product) => ({ ...product, isActive: types.includes(product.productType) }));
const withIssues = (amount: number): Pick<ManagedListing, 'listingIssues'> => ({
  listingIssues: Promise.resolve({
    [listing.id]: Array.from({ length: amount }, () => ({ code: 'missing_required_fields' })),
  }),
});

function Cards({ listings, hasTip }: { listings: ListingCardProps[]; hasTip?: boolean }) {
  return (
    <NavigationContainer>
      <StoreProvider value={hasTip ? storeWithTip : store}>
        <ListingCardsProvider>
          <View style={styles.list}>
            {listings.map((card) => (
              <ListingCard key={card.listingPosition} {...card} />
            ))}
          </View>
        </ListingCardsProvider>
      </StoreProvider>
    </NavigationContainer>
  );
}

const cardsOf =
  (...states: Partial<ListingCardProps['listing']>[]) =>
  () => (
    <Cards
      listings={states.map((state, index) => ({
        listing: { ...listing, ...state },
        listingPosition: index + 1,
      }))}
    />
  );

export const Active = cardsOf(
  { aiGeneratedVideo: {} },
  { products: running('boost-v2'), ...withIssues(2) },
  {
    localizedTitle: '112 Bedok North Street 2, 4-room flat',
    location: { fullAddress: '112 Bedok North Street 2' },
    media: {},
    leadsCount: { unread: 0, total: 0 },
    dates: { expiry: { unix: Date.now() / 1000 + 3 * 86_400 } },
    promptInfo: { type: 'NLA_WARNING_PROMPT', source: 'ORGANIC' },
  },
);

export const Draft = cardsOf(
  { statusCode: 'DRAFT', products: [], ...withIssues(1) },
  { statusCode: 'DRAFT', products: [], charges: {}, price: undefined, sizes: {}, media: {} },
);

export const Past = cardsOf(
  { statusCode: 'EXP', products: [], dates: { expiry: { unix: 1 } } },
  {
    statusCode: 'COMP',
    typeCode: 'rent',
    typeText: 'For Rent',
    price: { pretty: 'S$ 5,200 / month' },
  },
);

export const Thai = cardsOf({
  typeText: 'สำหรับขาย',
  localizedTitle: 'เดอะ เรสซิเดนซ์ แอท สุขุมวิท 39 คอนโดมิเนียมหรูใจกลางเมืองใกล้รถไฟฟ้า',
  location: { fullAddress: 'ซอยสุขุมวิท 39 แขวงคลองตันเหนือ เขตวัฒนา กรุงเทพมหานคร' },
  property: { typeText: 'คอนโดมิเนียมและอพาร์ตเมนต์' },
  price: { pretty: '฿128,900,000' },
  products: running('zippon', 'auto-repost'),
});

export const Tip = () => <Cards hasTip listings={[{ listing, listingPosition: 1 }]} />;

export const Selecting = () => (
  <Cards
    listings={[true, false].map((isSelected, index) => ({
      listing,
      listingPosition: index + 1,
      isSelected,
    }))}
  />
);

const styles = StyleSheet.create({ list: { marginHorizontal: -16 } });

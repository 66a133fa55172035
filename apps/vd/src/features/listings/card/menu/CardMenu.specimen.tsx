import { NavigationContainer } from '@react-navigation/native';
import { AppStore } from '@vd/domain/AppStore';
import type { CardContext } from '@vd/domain/listing/actions/CardContext';
import { StoreProvider } from '@vd/domain/StoreProvider';
import { Text } from '@vd/kit/text/Text';
import { ListingCardsProvider } from '../ListingCardsProvider';
import { useListingCards } from '../listingCardsContext';
import { specimenListing } from '../specimenListing';

const store = new AppStore();
store.features.data = { 'mobile-bulk-actions': true };

const card: CardContext = {
  item: { ...specimenListing, notes: 'Keys are with the owner.' },
  headerTitle: 'Parkway Crest',
  listingPosition: 1,
  issues: [],
  isListCardExpanded: false,
  setListCardExpanded: () => undefined,
};
const texts = { menu: 'Menu', status: 'Status' };

function Openers() {
  const cards = useListingCards();
  return (
    <>
      <Text onPress={() => cards.openMenu(card)}>{texts.menu}</Text>
      <Text onPress={() => cards.act(({ openAvailability }) => openAvailability(card))}>
        {texts.status}
      </Text>
    </>
  );
}

export const Sheets = () => (
  <NavigationContainer>
    <StoreProvider value={store}>
      <ListingCardsProvider>
        <Openers />
      </ListingCardsProvider>
    </StoreProvider>
  </NavigationContainer>
);

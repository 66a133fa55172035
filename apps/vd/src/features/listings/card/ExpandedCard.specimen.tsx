import { AppStore } from '@vd/domain/AppStore';
import type { CardContext } from '@vd/domain/listing/actions/CardContext';
import type { CardListing } from '@vd/domain/listing/facts/CardListing';
import { StoreProvider } from '@vd/domain/StoreProvider';
import { ExpandedCard } from './ExpandedCard';
import { specimenListing } from './specimenListing';

const store = new AppStore();
store.features.data = { 'lmv2-show-ai-video': true };
const daysAgo = (days: number) => new Date(Date.now() - days * 86_400_000).toISOString();

const cardOf = (state: Partial<CardListing>) => () => {
  const card: CardContext = {
    item: { ...specimenListing, ...state },
    headerTitle: 'Parkway Crest',
    listingPosition: 1,
    issues: [],
    isListCardExpanded: true,
    setListCardExpanded: () => undefined,
  };
  return (
    <StoreProvider value={store}>
      <ExpandedCard card={card} />
    </StoreProvider>
  );
};

export const Live = cardOf({
  aiGeneratedVideo: {},
  charges: { ...specimenListing.charges, 'boost-v2_original': 10 },
  pricingInfo: { repost: { level: 'high' }, lumeno: { level: 'very-low' } },
  latestProducts: [
    { productType: 'boost-v2', isActive: false, endDate: daysAgo(3) },
    { productType: 'lumeno', isActive: false, endDate: daysAgo(70) },
  ],
});

export const Over = cardOf({ statusCode: 'EXP', products: [], isOrlCrossListed: true });

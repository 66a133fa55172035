import moduleDemand from '@vd/kit/artwork/packed/moduleDemand.svg';
import moduleDemandLight from '@vd/kit/artwork/packed/moduleDemandLight.svg';
import modulePopularity from '@vd/kit/artwork/packed/modulePopularity.svg';
import modulePreferredPrice from '@vd/kit/artwork/packed/modulePreferredPrice.svg';
import modulePriceChange from '@vd/kit/artwork/packed/modulePriceChange.svg';
import moduleRentalYield from '@vd/kit/artwork/packed/moduleRentalYield.svg';
import moduleTransactions from '@vd/kit/artwork/packed/moduleTransactions.svg';

/** What the product offers, under the names that it gives them itself. Prices are for a month. */
export const RECOMMENDED_MODULES = [
  {
    id: 1,
    title: 'Demand Insights',
    thumbnailUrl: moduleDemand,
    description: 'See which projects and unit sizes are most sought after, with the fewest rivals.',
    value: '38.00',
  },
  {
    id: 2,
    title: 'Rental Yield',
    thumbnailUrl: moduleRentalYield,
    description: 'Compare what projects and sizes bring to an investor.',
    value: '28.00',
  },
  {
    id: 3,
    title: 'Transaction Trends',
    thumbnailUrl: moduleTransactions,
    description: 'Follow the latest transactions, and where prices are heading.',
    value: '28.00',
  },
  {
    id: 4,
    title: 'Preferred Price',
    thumbnailUrl: modulePreferredPrice,
    description: 'Know the price that property seekers have in mind for a project and size.',
    value: '38.00',
  },
  {
    id: 5,
    title: 'Demand Insights Lite',
    thumbnailUrl: moduleDemandLight,
    description: 'The essentials of what property seekers prefer.',
    value: '18.00',
  },
  {
    id: 6,
    title: 'Popularity Shifts',
    thumbnailUrl: modulePopularity,
    description: 'Spot the projects that are suddenly looked at more, or less.',
    value: '28.00',
  },
  {
    id: 7,
    title: 'Price Movers',
    thumbnailUrl: modulePriceChange,
    description: 'Find projects whose sale or rent prices have just changed.',
    value: '28.00',
  },
];

export type RecommendedModule = (typeof RECOMMENDED_MODULES)[number];

import { SuggestionList } from '.';

const places = [
  { displayText: 'Marina Bay', displayType: 'MRT station', displayDescription: 'Marina, D01' },
  { displayText: 'The Bay Residences at Marina Boulevard', displayType: 'Condo' },
  {
    displayText: 'Bayshore Park',
    displayType: 'Condo',
    displayDescription: '50 Bayshore Road, D16',
  },
  { displayText: 'Bay Street', displayType: 'Street' },
  { displayText: 'Tanjong Bay', displayType: 'Area' },
  { displayText: 'Bayfront', displayType: 'MRT station' },
];

export const Typed = () => <SuggestionList data={places} value="bay" onPressItem={() => {}} />;
export const NothingTyped = () => (
  <SuggestionList data={places.slice(0, 2)} value="" onPressItem={() => {}} />
);

import { Suggestion } from '@vd/kit/Suggestion';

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

const rows = (value: string) =>
  places.map((item) => (
    <Suggestion
      key={item.displayText}
      value={value}
      item={item}
      onPress={() => {}}
      isLastItem={item === places.at(-1)}
    />
  ));

export const Typed = () => rows('bay');
export const NothingTyped = () => rows('');

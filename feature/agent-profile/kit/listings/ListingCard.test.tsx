import { render, screen } from '@testing-library/react-native';
import { ListingCard } from './ListingCard';

test.each([
  ['Lakeside Tower, 3-bedroom Condo', 'Lakeside Tower', '5 Lake Road'],
  ['5 Lake Road, Condo', '5 Lake Road', undefined],
  [undefined, undefined, '5 Lake Road'],
])('a listing named %j says once where it is', (name, title, address) => {
  render(<ListingCard name={name} typeText="Condo" fullAddress="5 Lake Road" />);

  const lines = [title, 'Condo', address].filter(Boolean);
  expect(screen.getAllByText(/./).map(({ props }) => props.children)).toEqual(lines);
});

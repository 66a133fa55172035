import { Colors } from '@orl/base/theme/Colors';
import type { LeadListing, SearchedEnquirer } from '@orl/domain/lead/Lead';
import { render, screen } from '@testing-library/react-native';
import { StyleSheet, Text } from 'react-native';
import { EnquirerItem } from './EnquirerItem';
import { getPrice } from './ListingItem';

/** What stands out, and the whole of both lines. */
function show(item: SearchedEnquirer, value?: string) {
  render(<EnquirerItem item={item} value={value} onPress={() => {}} testIdPrefix="" />);
  const found = screen
    .UNSAFE_getAllByType(Text)
    .filter(({ props }) => StyleSheet.flatten(props.style)?.color === Colors.primaryBrandingColor)
    .map(({ props }) => props.children);
  return { found, button: screen.getByRole('button') };
}

test.each<[string, SearchedEnquirer, string[], string]>([
  ['jo', { email: 'jo.ann@a.example' }, ['jo'], 'jo.ann@a.exampleN/A • N/A'],
  ['jo', { email: 'ann.jo@a.example' }, [], 'ann.jo@a.exampleN/A • N/A'],
  ['0123 456', { mobile: '012 3456' }, ['012 3456', '012 3456'], '012 3456012 3456 • N/A'],
  ['0123 456', { mobile: '0123-456' }, [], '0123-4560123-456 • N/A'],
  ['tan', { name: 'Stan Tan' }, ['tan', 'Tan', 'Tan'], 'Stan TanN/A • Stan Tan'],
  ["o'n", { name: 'O\u2019Neil' }, ['O\u2019N', 'O\u2019N'], 'O\u2019NeilN/A • O\u2019Neil'],
  ['a.b', { name: 'axb a.b' }, ['a.b', 'a.b'], 'axb a.bN/A • axb a.b'],
  ['(*[$', { whatsappUsername: 'hana' }, [], 'hanahana • N/A'],
  ['', { name: 'Hana', mobile: '01' }, [], '0101 • Hana'],
  ['x', {}, [], 'Name not availableN/A • N/A'],
])('searched for "%s", %j stands out by %j', (value, item, found, text) => {
  const shown = show(item, value);
  expect(shown.found).toEqual(found);
  expect(shown.button).toHaveTextContent(text);
});

const price = (fixed: number | null) => ({ fixed });
test.each<[Partial<LeadListing>, string | undefined]>([
  [{ salePrice: price(0) }, 'RM 0'],
  [{ rentPrice: price(2500), salePrice: price(null) }, 'RM 2,500'],
  [
    { rentPrice: price(2500), salePrice: price(1e6), status: { code: 1 } },
    'RM 1,000,000 | RM 2,500',
  ],
  [{ rentPrice: price(2500), salePrice: price(1e6), status: { code: 2 } }, undefined],
  [{}, undefined],
])('%j costs %s', (listing, expected) => {
  expect(getPrice({ id: 1, ...listing })).toBe(expected);
});

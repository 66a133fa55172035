import { links } from '@platform/links';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { massageTotavoCreditConversionData } from '../shaping/conversions';
import type { InventoryRow } from '../shaping/InventoryRow';
import { Inventory } from './Inventory';

const lines = (...titles: string[]): InventoryRow[] => titles.map((title) => ({ title, data: [] }));
const shown = (...titles: string[]) => titles.filter((title) => screen.queryByText(title));
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

beforeEach(() => {
  jest.restoreAllMocks();
  jest.spyOn(globalThis, 'fetch').mockResolvedValue(new Response('', { status: 404 }));
});

const totavoCreditConversionSnapshot = massageTotavoCreditConversionData(
  [],
  'https://portal.example',
);
const conversion = 'Totavo Credit Conversion';

test('a long line shows its first parts, and always those of the conversion', () => {
  const subsectionData = lines('A', 'B', 'C', 'D');
  render(
    <Inventory
      isHistory
      inventory={[{ title: 'Allocated', data: [4], subsectionData, enableShowMore: true }]}
      totavoCreditConversionSnapshot={totavoCreditConversionSnapshot}
    />,
  );
  expect(shown('A', 'C', 'D', conversion)).toEqual(['A', 'C', conversion]);
  press('View more');
  expect(shown('D', conversion)).toEqual(['D', conversion]);
  press('Allocated');
  expect(shown('A', 'D', conversion)).toEqual([]);
  expect(screen.getByRole('button', { name: 'View less' })).toBeVisible();
});

test('conversions belong to what was allocated, and lead to the page to convert more', async () => {
  const open = jest.spyOn(links, 'open').mockResolvedValue(true);
  render(
    <Inventory
      inventory={lines('', 'Allocated', 'Used')}
      totavoCreditConversionSnapshot={totavoCreditConversionSnapshot}
    />,
  );
  expect(screen.getAllByText(conversion)).toHaveLength(1);
  fireEvent.press(screen.getAllByRole('link')[0] as never);
  expect(open).toHaveBeenCalledWith('https://portal.example/convert-ad-credits');
  await waitFor(() => expect(fetch).toHaveBeenCalledTimes(2));
});

test('a number says of which credits it is', () => {
  const parts = [{ title: 'Until 21 Jul', data: [740, 120] }];
  render(
    <Inventory
      inventory={[
        { title: '', data: ['Ad credits', 'Totavo credits'] },
        { title: 'Remaining', data: [740, 128], subsectionData: parts },
      ]}
    />,
  );
  expect(screen.getByLabelText('Totavo credits 128')).toBeVisible();
  expect(screen.getAllByLabelText('Ad credits 740')).toHaveLength(2);
});

test('credits that are set aside mark one number alone', () => {
  const row = { title: 'Line', data: [1, 12] };
  render(
    <Inventory
      inventory={[row, row, row, { ...row, subsectionData: [row, row, row, row] }]}
      scheduleReadvertisePendingCredits={5}
    />,
  );
  expect(screen.getAllByText(/\*/).map(({ props }) => props.children)).toEqual(['12*']);
});

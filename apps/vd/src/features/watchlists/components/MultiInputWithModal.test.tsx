import { SheetHost } from '@core/sheets';
import { GatewayProvider } from '@core/sheets/GatewayProvider';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { localeContext } from '@vd/base/locale/localeContext';
import { action, observable } from 'mobx';
import { useState } from 'react';
import type { RangeModel } from './MultiInputWithModal';
import { MultiInputWithModal } from './MultiInputWithModal';

const values = observable.map<string, unknown>();
const model = {
  getDefaultValue: (id) => values.get(id),
  updateValue: action((value, id) => values.set(id, value)),
  getValueSet: () => ['1000', '5000'].map((code) => ({ code, description: `$${code}` })),
  registerError: jest.fn(),
} satisfies RangeModel;

const Field = () => {
  const [error, setError] = useState<string>();
  return (
    <MultiInputWithModal
      attributeId={['minPrice', 'maxPrice']}
      viewModel={model}
      listingType="sale"
      {...{ error, setError }}
    />
  );
};

const choose = (end: string, option: string) => {
  fireEvent.press(screen.getByTestId(`test-${end}`));
  // A sheet that has been closed is still on its way down.
  for (const radio of screen.getAllByRole('radio', { name: option }).slice(-1)) {
    fireEvent.press(radio);
  }
};

test('the ends of a range are chosen from lists, and said to be the wrong way round', () => {
  render(
    <localeContext.Provider value={{ locale: 'en', formatMessage: ({ id }) => id }}>
      <GatewayProvider>
        <Field />
        <SheetHost />
      </GatewayProvider>
    </localeContext.Provider>,
  );
  fireEvent.press(screen.getByTestId('test-minPrice'));
  expect(screen.getByRole('radio', { checked: true })).toHaveTextContent('common.no.min');

  choose('minPrice', '$5000');
  choose('maxPrice', '$1000');
  expect(Object.fromEntries(values)).toEqual({ minPrice: '5000', maxPrice: '1000' });
  expect(screen.getByText('kit.range_error')).toBeVisible();
  expect(model.registerError).toHaveBeenLastCalledWith({
    listingType: 'sale',
    id: 'minPrice',
    error: 'kit.range_error',
  });

  choose('minPrice', 'common.no.min');
  expect(values.get('minPrice')).toBeUndefined();
  expect(screen.queryByText('kit.range_error')).toBeNull();
});

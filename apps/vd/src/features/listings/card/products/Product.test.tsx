import { Config } from '@core/env';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { localeContext } from '@vd/base/locale/localeContext';
import { Product } from './Product';

test('a disabled product explains itself when it is pressed', () => {
  const product = { productType: 'repost' } as const;
  const onPress = jest.fn();
  const onDisabledProductPress = jest.fn();
  const handlers = { onPress, onDisabledProductPress };
  render(<Product id="tile" product={product} {...handlers} />);
  fireEvent.press(screen.getByTestId('test-tile'));

  screen.rerender(<Product id="tile" product={product} {...handlers} isDisabled />);
  fireEvent.press(screen.getByTestId('test-tile'));

  expect(onPress.mock.calls).toEqual([[product]]);
  expect(onDisabledProductPress.mock.calls).toEqual([[product]]);
});

test.each([
  [1, 'adproduct.paid_repost.name'],
  [0, 'adproduct.repost.name'],
])('in Thailand a repost for %d credits is called so', (repost, name) => {
  jest.replaceProperty(Config, 'COUNTRY', 'th');
  render(
    <localeContext.Provider value={{ locale: 'en', formatMessage: ({ id }) => id }}>
      <Product product={{ productType: 'repost' }} charges={{ repost }} />
    </localeContext.Provider>,
  );
  expect(screen.getByText(name)).toBeVisible();
});

test('Zippon Pro reports how it was seen, once for each state', () => {
  const onImpression = jest.fn();
  const tile = (state = {}) => (
    <Product
      product={{ productType: 'zippon-pro' }}
      onZipponProImpression={(status) => onImpression(status)}
      {...state}
    />
  );
  render(tile());
  screen.rerender(tile());
  screen.rerender(tile({ slotNotificationsOn: true }));
  screen.rerender(tile({ slotNotificationsOn: true, isLocked: true }));

  expect(onImpression.mock.calls).toEqual([['available'], ['notify'], ['locked']]);
});

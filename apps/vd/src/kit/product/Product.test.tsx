import { fireEvent, render, screen } from '@testing-library/react-native';
import { Product } from '.';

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

import { render, screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { Text } from './Text';

test('a phone says an error that appears, and a number that has changed', () => {
  const say = jest.spyOn(AccessibilityInfo, 'announceForAccessibility').mockReturnValue();
  const field = (rooms: number, error?: string) => (
    <>
      <Text aria-live="polite">{rooms}</Text>
      {error && <Text role="alert">{error}</Text>}
    </>
  );
  render(field(1));
  expect(say).not.toHaveBeenCalled();
  screen.rerender(field(2));
  screen.rerender(field(2, 'Choose a price'));
  screen.rerender(field(2, 'Choose a price'));
  expect(say.mock.calls).toEqual([['2'], ['Choose a price']]);
});

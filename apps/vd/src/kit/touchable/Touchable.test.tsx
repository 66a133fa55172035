import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Touchable } from './Touchable';

jest.useFakeTimers();

test.each([
  [true, 2],
  [false, 4],
])('with a throttle %s, four quick and late presses count %s times', (withThrottle, count) => {
  const presses: number[] = [];
  const button = (round: number) => (
    <Touchable withThrottle={withThrottle} onPress={() => presses.push(round)}>
      <Text>Repost</Text>
    </Touchable>
  );
  render(button(0));

  [0, 150, 150, 300].forEach((wait, round) => {
    jest.advanceTimersByTime(wait);
    screen.rerender(button(round)); // a handler made anew must not open the guard
    fireEvent.press(screen.getByRole('button', { name: 'Repost' }));
  });

  expect(presses).toHaveLength(count);
  expect(presses.at(-1)).toBe(3);
});

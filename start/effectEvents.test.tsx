import { render, screen } from '@testing-library/react-native';
import { memo, useEffect, useEffectEvent } from 'react';
import { Text } from 'react-native';

const seen: number[] = [];

const Count = memo(({ count }: { count: number }) => {
  const see = useEffectEvent(() => seen.push(count));
  // biome-ignore lint/correctness/useExhaustiveDependencies: each count is seen
  useEffect(() => void see(), [count]);
  return <Text>{count}</Text>;
});

test('an effect event in a memoised component sees the newest values', () => {
  render(<Count count={1} />);
  screen.rerender(<Count count={2} />);
  expect(seen).toEqual([1, 2]);
});

import { FlashList } from '@shopify/flash-list';
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

jest.useFakeTimers();

const list = (...names: string[]) => (
  <FlashList data={names} renderItem={({ item }) => <Text>{item}</Text>} />
);

test('a row that is measured only after it has left the list does no harm', async () => {
  await render(list('a', 'b', 'c'));
  const { onLayout } = screen.getByText('c').parent?.parent?.props ?? {};
  await screen.rerender(list('a'));

  await act(async () => onLayout({ nativeEvent: { layout: { width: 300, height: 80 } } }));

  expect(screen.getByText('a')).toBeOnTheScreen();
});

import { act, render, screen } from '@testing-library/react-native';
import { ImageCarousal } from '@vd/kit/ImageCarousal';
import { FlatList } from 'react-native';

const dots = () => {
  const [carousal] = [screen.toJSON()].flat();
  const [pill] = carousal?.children?.slice(-1) ?? [];
  return Object(pill).children?.map(
    ({ props }: { props: { style: unknown[] } }) =>
      Object.assign({}, ...props.style.flat(3)).backgroundColor,
  );
};

test('the dot of the picture on show is black', () => {
  render(<ImageCarousal media={['https://a.example/1', 'https://a.example/2']} />);
  expect(dots()).toEqual(['#000000', '#999999']);

  const list = screen.UNSAFE_getByType(FlatList);
  act(() => list.props.onViewableItemsChanged({ viewableItems: [{ index: 1 }] }));
  expect(dots()).toEqual(['#999999', '#000000']);
});

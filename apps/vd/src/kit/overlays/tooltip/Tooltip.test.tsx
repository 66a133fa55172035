import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useTooltip } from '@vd/base/overlays/overlays';
import { Platform } from '@vd/base/theme/Platform';
import { useRef } from 'react';
import { Text, View } from 'react-native';
import { placeTooltip } from './placeTooltip';
import { Tooltip } from './Tooltip';

const { SizeScale, deviceWidth } = Platform;
const inset = SizeScale(50);
const margin = SizeScale(8);

test.each([
  ['slides in at the left edge', { x: 0, pageX: 0 }, 100, { end: margin, translateX: inset / 2 }],
  [
    'stands still over the middle',
    { x: 200, pageX: 300 },
    100,
    { end: 300 - inset / 2, translateX: 0 },
  ],
  [
    'ends within the right edge',
    { x: deviceWidth - 60, pageX: deviceWidth - 60 },
    200,
    { end: deviceWidth - margin - 200, translateX: inset / 2 },
  ],
])('a bubble %s', (_, target, width, { end, translateX }) => {
  const place = placeTooltip({ ...target, pageY: 400 }, { width, height: 40 });

  expect(place).toMatchObject({ translateX, translateY: 360 - SizeScale(18) / 2 });
  expect(place.left + place.translateX).toBe(end);
});

function Explained({ isThere }: { isThere: boolean }) {
  const target = useRef<View>(null);
  const { show } = useTooltip();
  const explain = () => {
    const measure = jest.spyOn(View.prototype, 'measure');
    measure.mockImplementation((report) => report(0, 0, 40, 20, 100, 200));
    show(target, 'Views of the last week');
  };
  return (
    <>
      {isThere && <View ref={target} />}
      <Text onPress={explain}>Explain</Text>
    </>
  );
}

test('a bubble explains what is there, until a tap', async () => {
  jest.useFakeTimers();
  render(<Explained isThere={false} />, { wrapper: Tooltip });
  fireEvent.press(screen.getByText('Explain'));
  expect(screen.queryByText('Views of the last week')).toBeNull();

  screen.rerender(<Explained isThere />);
  fireEvent.press(screen.getByText('Explain'));
  await act(async () => undefined); // its code is loaded now
  fireEvent.press(screen.getByText('Views of the last week'));
  act(() => jest.advanceTimersByTime(200));

  expect(screen.queryByText('Views of the last week')).toBeNull();
});

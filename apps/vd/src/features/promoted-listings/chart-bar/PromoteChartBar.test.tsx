import { act, fireEvent, renderAsync, screen } from '@testing-library/react-native';
import { type PanGesture, State } from 'react-native-gesture-handler';
import { fireGestureHandler, getByGestureTestId } from 'react-native-gesture-handler/jest-utils';
import { PromoteChartBar } from './PromoteChartBar';

const range = { startDate: '2024-03-01', endDate: '2024-03-03' };

test.each([
  [{}, 'No data'],
  [{ noData: 'Not started' }, 'Not started'],
])('a range without entries shows %j as "%s"', async (props, text) => {
  await renderAsync(<PromoteChartBar {...range} {...props} />);
  expect(screen.getByText(text)).toBeVisible();
});

test('a finger reads the days that it passes, but for those without a figure', async () => {
  await renderAsync(<PromoteChartBar {...range} data={[{ daySequenceNumber: 1, value: 7 }]} />);
  fireEvent(screen.root, 'layout', { nativeEvent: { layout: { width: 344, height: 240 } } });
  const slideTo = (x: number) =>
    act(async () =>
      fireGestureHandler<PanGesture>(getByGestureTestId('chart-bar-slide'), [
        { state: State.BEGAN, x: 0 },
        { state: State.ACTIVE, x: 0 },
        { x },
        { state: State.END, x },
      ]),
    );

  await slideTo(60);
  expect(screen.getByText(/^1 Mar\s+7$/)).toBeVisible();
  await slideTo(300);
  expect(screen.queryByText(/Mar\s/)).toBeNull();
});

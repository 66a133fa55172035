import { act, render, screen } from '@testing-library/react-native';
import { Dimensions, StyleSheet } from 'react-native';
import { Screen } from '../../base/Screen';
import { animateProgressBar, ProgressBar, resetProgressBar } from './ProgressBar';

const { ListingType, Location, Description, Gallery, PlatformPosting, Preview } = Screen;
const seven = [ListingType, Location, 'Details', 'Price', Description, Gallery, Preview];
const eight = [...seven.slice(0, 6), PlatformPosting, Preview];

/** In steps of the whole bar. */
const filled = (steps: number) => {
  const { width } = StyleSheet.flatten(screen.getByTestId('test-progress-bar').props.style);
  return (Number(width) / Dimensions.get('window').width) * steps;
};

const move = (screens: string[], current: string) =>
  act(() => {
    animateProgressBar(screens, current);
    jest.advanceTimersByTime(600);
  });

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each<[string[], string, wanted: number]>([
  [seven, ListingType, 0],
  [seven, Description, 4],
  [seven, Gallery, 6],
  [seven, Preview, 7],
  [eight, Gallery, 6],
  [eight, PlatformPosting, 7],
  [eight, Preview, 8],
])('of the steps %j, %s fills %d', (screens, current, wanted) => {
  resetProgressBar();
  render(<ProgressBar />);
  move(screens, current);
  expect(filled(screens.length)).toBeCloseTo(wanted);
});

test('a screen that is no step leaves the bar where it is', () => {
  render(<ProgressBar />);
  move(seven, Location);
  move(seven, Screen.SaveListing);
  expect(filled(7)).toBeCloseTo(1);
});

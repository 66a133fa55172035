/*
 * Tests the carousel by what a user sees and does: the counter's text tells the page, buttons are
 * pressed by their label and swipes are given as scroll positions. Timers are faked for each test,
 * so autoplay's seconds pass at once. The states of the dots are also checked apart, without
 * rendering.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Carousel, type CarouselProps } from './Carousel';
import { calculateDotStates } from './calculateDotStates';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());
/**
 * Within act, the updates that a timer causes are rendered before the next expectation.
 */
const pass = (time: number) => act(() => jest.advanceTimersByTime(time));

const WIDTH = 300;
const photos = ['Kitchen', 'Balcony', 'Pool'];
/**
 * Both paginations are there for a reason: the dots keep autoplay's time, and the counter is what
 * the tests read.
 */
const carousel = (props: Partial<CarouselProps<string>> = {}) => (
  <Carousel
    data={photos}
    width={WIDTH}
    renderItem={({ item }) => <Text>{item}</Text>}
    swipeable
    {...props}
  >
    <Carousel.DotPagination />
    <Carousel.ButtonPagination
      formatPageCounter={({ currentPage, totalCount }) => `${currentPage} of ${totalCount}`}
    />
  </Carousel>
);

const counter = () => screen.getByText(/ of /).props.children;
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
/**
 * The middle page has no copy in a loop, so getByText finds a single match. An event fired on it
 * goes up to the list's handlers.
 */
const page = () => screen.getByText('Balcony');
/**
 * Counts places in the list, with fractions during a swipe: 1.4 gives an x of 420.
 */
const scrollTo = (position: number) =>
  fireEvent.scroll(page(), {
    nativeEvent: {
      contentOffset: { x: position * WIDTH, y: 0 },
      contentSize: { width: photos.length * WIDTH, height: 200 },
      layoutMeasurement: { width: WIDTH, height: 200 },
    },
  });

// A: the page on show, i: another, s: a small one at the window's edge or outside of it.
test.each([
  [5, 2, 'iiAii'],
  [8, 0, 'Aiiiiiss'],
  [8, 3, 'siiAiiss'],
  [8, 4, 'ssiiAiis'],
  [8, 5, 'ssiiiAii'],
  [10, 5, 'sssiiAiiss'],
  [12, 11, 'ssssssiiiiiA'],
])('%i dots at page %i are drawn as %s', (count, page, expected) => {
  // A type is a number that picks its letter from 'Ais', so the test depends on the enum's order.
  const letters = calculateDotStates(count, page).map(({ type }) => 'Ais'[type]);
  expect(letters.join('')).toBe(expected);
});

test('dots, buttons and swipes turn the pages as far as they go', () => {
  render(carousel({ initialScrollIndex: 1 }));
  expect(counter()).toBe('2 of 3');
  press('Next page');
  press('Next page');
  expect(counter()).toBe('3 of 3');
  expect(screen.getByRole('button', { name: 'Next page' })).toBeDisabled();
  press('Page 1');
  expect(counter()).toBe('1 of 3');
  expect(screen.getByRole('button', { name: 'Previous page' })).toBeDisabled();
  // On its way the list passes a page that is not on show.
  scrollTo(1.4);
  // By position alone 1.4 would be nearest to index 1, yet the page that was pressed stays on
  // show.
  expect(counter()).toBe('1 of 3');
  scrollTo(0);
  // After the arrival and this pause a position counts as a swipe again: 0.6 is nearest to index
  // 1.
  pass(200);
  scrollTo(0.6);
  expect(counter()).toBe('2 of 3');
});

test('in a loop a swipe leads past both ends', () => {
  render(carousel({ loop: true }));
  // The last page also stands before the first, and the first after the last.
  for (const [position, expected] of [
    [0, '3 of 3'],
    [3, '3 of 3'],
    [4, '1 of 3'],
    [1, '1 of 3'],
  ] as const) {
    scrollTo(position);
    expect(counter()).toBe(expected);
    // Whatever the list does at its ends in this time must not change the page on show.
    pass(200);
    expect(counter()).toBe(expected);
  }
  // From the first page this leads back to the third, then on to the first and the second.
  press('Previous page');
  press('Next page');
  press('Next page');
  expect(counter()).toBe('2 of 3');
});

test.each([
  [{ autoplay: true }, ['2 of 3', '3 of 3', '3 of 3']],
  [{ autoplay: true, loop: true }, ['2 of 3', '3 of 3', '1 of 3']],
  [{ loop: true }, ['1 of 3', '1 of 3', '1 of 3']],
])('with %j a page gives way after three seconds, once', (props, expected) => {
  render(carousel(props));
  pass(2900);
  expect(counter()).toBe('1 of 3');
  pass(200);
  const seen = [counter()];
  // The owner's renders do not start the time anew.
  screen.rerender(carousel({ ...props, data: [...photos] }));
  // The first entry was read at 3100 ms, so the two others follow at 6100 and 9100.
  for (const _ of expected.slice(1)) {
    pass(3000);
    seen.push(counter());
  }
  expect(seen).toEqual(expected);
});

test('a finger on the page stops the time, which then starts from the beginning', () => {
  render(carousel({ autoplay: true, autoplayDuration: 5000 }));
  pass(4000);
  fireEvent(page(), 'touchStart');
  pass(6000);
  expect(screen.queryByTestId('animated-dot')).toBeNull();
  fireEvent(page(), 'touchEnd');
  // The 4000 ms before the touch do not count: the page holds for 4900 more and gives way by 5100.
  pass(4900);
  expect(counter()).toBe('1 of 3');
  pass(200);
  expect(counter()).toBe('2 of 3');
});

test('a control belongs in a carousel', () => {
  // React logs an error thrown during a render, which would clutter the output.
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  expect(() => render(<Carousel.ArrowButton direction="left" />)).toThrow(
    'useCarousel must be used within a <Carousel> component.',
  );
});

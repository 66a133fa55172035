/*
 * Checks which handlers hear a press of a given length. Fake timers move both the clock and the
 * timeouts, so no test really waits.
 */
import { TouchableView } from '@orl/kit/TouchableView';
import { fireEvent, render, screen } from '@testing-library/react-native';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// In the last row 400 ms is past the delay of 200 but under 600, so both are heard.
test.each([
  [undefined, 599, ['tap']],
  [undefined, 600, ['long']],
  [200, 400, ['long', 'tap']],
])('with a delay of %s, a press of %d ms is %j', (delay, duration, expected) => {
  const heard: string[] = [];
  render(
    <TouchableView
      testID="view"
      delay={delay}
      onPress={() => heard.push('tap')}
      onLongPress={() => heard.push('long')}
    />,
  );
  const view = screen.getByTestId('view');
  view.props.onStartShouldSetResponderCapture({});
  jest.advanceTimersByTime(duration);
  fireEvent(view, 'responderRelease', {});
  // Would set off a long-press timer that the release had left running.
  jest.runAllTimers();
  expect(heard).toEqual(expected);
});

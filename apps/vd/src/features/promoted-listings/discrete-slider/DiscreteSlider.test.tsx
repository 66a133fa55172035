/*
 * Plays a finger and a screen reader against the slider, and checks which callbacks are told and
 * which text appears. Gestures find a marker or the track by test id, and the fake clock then runs
 * on so that calls between threads arrive before the checks. DiscreteSlider is shown in a store
 * with chosen flags and needs a layout event first. Range gives the plain Slider a state of its
 * own, so that its markers follow what they report.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AppStore } from '@vd/domain/AppStore';
import { StoreProvider } from '@vd/domain/StoreProvider';
import { type ComponentProps, useState } from 'react';
import { type PanGesture, State, type TapGesture } from 'react-native-gesture-handler';
import { fireGestureHandler, getByGestureTestId } from 'react-native-gesture-handler/jest-utils';
import { getAnimatedStyle } from 'react-native-reanimated';
import type { ReactTestInstance } from 'react-test-renderer';
import { DiscreteSlider } from './DiscreteSlider';
import { Slider } from './Slider';

const steps = ['Low', 'Medium', 'High', 'Top'].map((stepLabel) => ({
  stepLabel,
  label: `${stepLabel} priority`,
}));

// The gesture helpers push the clock forward themselves, which needs fake timers.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

interface Move {
  translationX: number;
  translationY: number;
}

/** A finger that takes a marker, moves it to these places from there, and lets go. */
const move = (marker: string, ...moves: Move[]) =>
  act(async () => {
    fireGestureHandler<PanGesture>(getByGestureTestId(marker), [
      { state: State.BEGAN },
      { state: State.ACTIVE, translationX: 0, translationY: 0 },
      ...moves,
      { state: State.END },
    ]);
    // The async form also lets promises settle between timers, so callbacks scheduled by the
    // gesture have run before a test looks at them.
    await jest.advanceTimersByTimeAsync(200);
  });
/**
 * Each distance counts from where the drag began, not from the one before: 160 and then 110 means
 * 50 px back.
 */
const drag = (marker: string, ...distances: number[]) =>
  move(marker, ...distances.map((translationX) => ({ translationX, translationY: 0 })));

function show(slider: Partial<ComponentProps<typeof DiscreteSlider>>, flags = {}) {
  const store = new AppStore();
  const onValueChanged = jest.fn();
  store.features.data = flags;
  render(
    <StoreProvider value={store}>
      <DiscreteSlider
        id="slider"
        values={[1]}
        max={3}
        onValueChanged={onValueChanged}
        {...slider}
      />
    </StoreProvider>,
  );
  // No slider is drawn before its width is known. At 300 px and values 0 to 3, neighbouring steps
  // lie 100 px apart.
  fireEvent(screen.root.children[0] as ReactTestInstance, 'layout', {
    nativeEvent: { layout: { width: 300, height: 50 } },
  });
  return onValueChanged;
}

test('a drag tells of the step at which the finger lets go', async () => {
  const onValueChanged = show({ data: steps });
  expect(screen.getByText('Medium priority')).toBeVisible();

  // The marker starts at 100 px, passes 260 px (step 3) and ends at 210 px, which rounds to step
  // 2.
  await drag('slider-marker-0', 160, 110);

  expect(onValueChanged.mock.calls).toEqual([[2, steps[2]]]);
});

test.each([
  ['near another step', 180, 2, 200],
  ['beside the step that is chosen', 140, 1, 100],
])('after a press on the track %s the marker stands on a step', async (_, x, value, place) => {
  // 180 px is 1.8 steps and settles at 200 px; 140 px is 1.4 steps and goes back to 100 px, yet
  // the choice is still reported.
  const onValueChanged = show({ data: steps });
  await act(async () => {
    fireGestureHandler<TapGesture>(getByGestureTestId('slider-track'), [
      { state: State.BEGAN, x },
      { state: State.ACTIVE, x },
      { state: State.END, x },
    ]);
    await jest.advanceTimersByTimeAsync(200);
  });

  expect(onValueChanged.mock.calls).toEqual([[value, steps[value]]]);
  // The touch area is 50 px wide and centred on the marker, so its left edge lies 25 px before the
  // step.
  expect(getAnimatedStyle(screen.getByRole('slider'))).toMatchObject({
    transform: [{ translateX: place - 25 }],
  });
});

test('who cannot drag steps through the values', () => {
  const onValueChanged = show({ label: 'Priority', data: steps, values: [3] });
  const marker = screen.getByRole('slider', { name: 'Priority' });
  expect(marker).toHaveAccessibilityValue({ min: 0, max: 3, now: 3, text: 'Top priority' });

  // The parent never passes new values here, so both actions start from 3: one gives 2, the other
  // is held at the maximum of 3.
  for (const actionName of ['decrement', 'increment']) {
    fireEvent(marker, 'accessibilityAction', { nativeEvent: { actionName } });
  }

  expect(onValueChanged.mock.calls).toEqual([
    [2, steps[2]],
    [3, steps[3]],
  ]);
});

test.each([
  [{}, ['5.00', '7.00', '12.00']],
  [{ 'promoted-listing-adcredits': true }, ['5', '7', '12']],
])('with the flags %j amounts read %j', (flags, amounts) => {
  show({ values: [7], min: 5, max: 12, withLabelIcon: true, displayStartEndLabel: true }, flags);

  for (const amount of amounts) expect(screen.getByText(amount)).toBeVisible();
});

const Range = ({
  onFinish,
  ...slider
}: ComponentProps<typeof Slider> & { onFinish: jest.Mock }) => {
  // Starts at 56 and 168 px, as the default track has 280 px for the values 0 to 10.
  const [values, setValues] = useState([2, 6]);
  return (
    <Slider
      {...slider}
      testID="range"
      enableLabel
      values={values}
      onValuesChangeFinish={(changed) => {
        onFinish(changed);
        setValues(changed);
      }}
    />
  );
};

test.each([
  ['stop at each other', {}, [6, 6]],
  ['keep a distance', { minMarkerOverlapStepDistance: 2 }, [4, 6]],
  ['pass each other if they may', { allowOverlap: true }, [9, 6]],
  ['stay where they are while disabled', { enabledOne: false }, undefined],
])('two markers %s', async (_, props, expected) => {
  const onFinish = jest.fn();
  render(<Range {...props} onFinish={onFinish} />);

  // The first marker is pulled to 252 px, which is value 9. The other one stops it at 168 px (6),
  // and a distance of two steps, 56 px, at 112 px (4).
  await drag('range-marker-0', 100, 196);

  expect(onFinish.mock.lastCall?.[0]).toEqual(expected);
});

test('the marker of an upright slider rises with the finger', async () => {
  const onFinish = jest.fn();
  render(<Range vertical onFinish={onFinish} />);

  // Up is negative on the screen, so -56 moves the marker 56 px forward, from 2 to 4. The 30 px
  // sideways are within the allowed slip.
  await move('range-marker-0', { translationX: 30, translationY: -56 });

  expect(onFinish.mock.lastCall?.[0]).toEqual([4, 6]);
});

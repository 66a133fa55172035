import { InfoCircleTooltipOutline } from '@tessel/icons';
import { fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { type Ref, useImperativeHandle, useState } from 'react';
import { Pressable, type PressableProps, type View } from 'react-native';
import { getArrowPlacement } from './getArrowPlacement';
import { type BoxSize, getPopoverPlacement } from './getPopoverPlacement';
import { Popover, type PopoverProps } from './Popover';

jest.mock('react-native/Libraries/Utilities/Dimensions', () => ({
  default: { get: () => ({ width: 360, height: 640, scale: 2, fontScale: 1 }) },
}));

type Point = [x: number, y: number];
type Size = [width: number, height: number];

test.each<[string, Point, Size, Size | undefined, Point, object]>([
  ['bottom-center', [100, 200], [24, 24], [288, 80], [16, 231], { top: -9, left: 90 }],
  ['bottom', [100, 200], [24, 24], [288, 80], [16, 231], { top: -9, left: 90 }],
  ['bottom-center', [300, 200], [24, 24], [288, 80], [56, 231], { top: -9, left: 250 }],
  ['bottom-center', [100, 200], [24, 24], undefined, [16, 231], { top: -9, left: 90 }],
  ['top-start', [20, 300], [40, 40], [200, 100], [32, 193], { bottom: -9, left: 12 }],
  ['top-end', [280, 300], [40, 40], [200, 100], [108, 193], { bottom: -9, left: 176 }],
  ['right', [20, 300], [40, 40], [200, 100], [67, 270], { left: -9, top: 46.5 }],
  ['left-end', [300, 300], [40, 40], [200, 100], [93, 288], { right: -9, top: 28.5 }],
  ['left-start', [300, 300], [40, 40], [200, 100], [93, 252], { right: -9, top: 64.5 }],
  ['bottom', [100, 200], [24, 24], [200, 620], [16, 16], { top: -9, left: 90 }],
  ['above', [100, 200], [24, 24], [200, 100], [16, 16], {}],
])('a box placed "%s" of %j, %j large, and itself %j, stands at %j', (...values) => {
  const [placement, [x, y], [width, height], box, [left, top], pointer] = values;
  const popoverLayoutMeasure: BoxSize | undefined = box && { width: box[0], height: box[1] };
  const measures = { placement, layoutMeasure: { x, y, width, height }, popoverLayoutMeasure };
  const finalPopoverPlacement = getPopoverPlacement(measures);
  expect(finalPopoverPlacement).toEqual({ top, left, direction: placement.split('-')[0] });
  expect(getArrowPlacement({ ...measures, finalPopoverPlacement })).toEqual(pointer);
});

/** An icon that stands at (100, 200). */
function Anchor({
  ref,
  ...pressable
}: PressableProps & { ref?: Ref<Pick<View, 'measureInWindow'>> }) {
  useImperativeHandle(ref, () => ({ measureInWindow: (report) => report(100, 200, 24, 24) }));
  return (
    <Pressable aria-label="What is this?" {...pressable}>
      <InfoCircleTooltipOutline />
    </Pressable>
  );
}

function Tip({ onDismiss, ...popover }: Partial<PopoverProps>) {
  const [isVisible, setIsVisible] = useState(false);
  const close = () => {
    setIsVisible(false);
    onDismiss?.();
  };
  return (
    <Popover
      isVisible={isVisible}
      onDismiss={close}
      text="Owners see this"
      buttonText="Done"
      {...popover}
    >
      <Anchor onPress={() => setIsVisible(true)} />
    </Popover>
  );
}

test('a tip opens beside its anchor and closes by its button or a press outside', async () => {
  const onDismiss = jest.fn();
  render(<Tip onDismiss={onDismiss} />);
  expect(screen.queryByText('Owners see this')).toBeNull();

  for (const close of [
    () => screen.getByText('Done'),
    () => screen.getByTestId('popover-backdrop'),
  ]) {
    await userEvent.press(screen.getByLabelText('What is this?'));
    const box = screen.getByTestId('tessel-popover');
    fireEvent(box, 'layout', { nativeEvent: { layout: { x: 0, y: 0, width: 240, height: 80 } } });
    expect(box).toHaveStyle({ top: 231, left: 16 });
    await userEvent.press(close());
    expect(screen.queryByText('Owners see this')).toBeNull();
  }
  expect(onDismiss).toHaveBeenCalledTimes(2);
});

test('a tip may do without its button, and stay when the agent presses outside', async () => {
  const onDismiss = jest.fn();
  render(<Tip onDismiss={onDismiss} withoutActionButton closeOnClickOutside={false} />);
  await userEvent.press(screen.getByLabelText('What is this?'));
  expect(screen.queryByText('Done')).toBeNull();
  await userEvent.press(screen.getByTestId('popover-backdrop'));
  expect(onDismiss).not.toHaveBeenCalled();
});

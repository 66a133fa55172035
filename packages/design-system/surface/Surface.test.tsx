/*
 * Checks surfaces and the press hook by what reaches the host views. The first test reads
 * flattened styles, while the other two record the state on each render during a simulated press,
 * so the recorded order shows rest, press and release.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { Pressable, type PressableProps, StyleSheet, Text } from 'react-native';
import { DefaultSurfaceForeground } from './DefaultSurfaceForeground';
import type { InteractionState } from './InteractionState';
import { Surface } from './Surface';
import { usePressableState } from './usePressableState';

const styleOf = (testID: string) => StyleSheet.flatten(screen.getByTestId(testID).props.style);

test('a surface takes its look from tokens, the caller has the last word', () => {
  render(
    <>
      <Surface testID="raised" elevation="soft/down/medium" borderRadius="medium" />
      <Surface testID="flat" style={{ borderRadius: 3 }} borderRadius="medium" borderWidth={1} />
    </>,
  );
  // The last two digits of the shadow colour are its alpha: 1F is 31 of 255, about 12 per cent.
  expect(styleOf('raised')).toMatchObject({
    backgroundColor: '#FFFFFF',
    borderRadius: 12,
    boxShadow: [{ offsetX: 0, offsetY: 4, blurRadius: 8, color: '#282C2E1F' }],
  });
  // The name medium alone would give 12, as above; the caller's 3 comes later in the style array
  // and wins.
  expect(styleOf('flat')).toMatchObject({ borderRadius: 3, borderWidth: 1 });
  expect(styleOf('flat').backgroundColor).toBeUndefined();
  expect(styleOf('flat').boxShadow).toBeUndefined();
});

test('a pressable surface follows the press in its colours and its content', async () => {
  const seen: string[] = [];
  const onPress = jest.fn();
  render(
    <Surface.Pressable
      testID="button"
      onPress={onPress}
      unstable_pressDelay={0}
      foregroundColor={(state) => {
        // The callback runs while the content renders, so seen gains an entry per render. The
        // press delay of 0 replaces the surface's own 120 ms.
        const tint = DefaultSurfaceForeground(state);
        seen.push(tint ?? 'none');
        return tint;
      }}
      backgroundColor={({ disabled }) => (disabled ? 'fill/inactive/primary' : 'surface')}
    />,
  );
  await userEvent.press(screen.getByRole('button'));
  expect(onPress).toHaveBeenCalledTimes(1);
  // A Set drops repeats but keeps first-seen order, so extra renders don't break this.
  expect([...new Set(seen)]).toEqual(['none', 'fill/pressed/primary']);
  expect(seen.at(-1)).toBe('none');
  expect(styleOf('button').backgroundColor).toBe('#FFFFFF');
});

type ControlProps = PressableProps & {
  disabled?: boolean;
  onState: (state: InteractionState) => void;
};

function Control({ onState, ...rest }: ControlProps) {
  const { props, state } = usePressableState(rest);
  onState(state);
  return (
    <Pressable {...props}>
      <Text>{state.disabled ? 'off' : 'on'}</Text>
    </Pressable>
  );
}

test('a control shares its interaction with its parts and still calls its own handlers', async () => {
  const pressed: boolean[] = [];
  const control = {
    onState: (state: InteractionState) => pressed.push(state.pressed),
    onPressIn: jest.fn(),
    onPress: jest.fn(),
  };
  const { rerender } = render(<Control {...control} />);
  await userEvent.press(screen.getByText('on'));
  expect(pressed).toEqual([false, true, false]);
  expect(control.onPressIn).toHaveBeenCalledTimes(1);

  rerender(<Control {...control} disabled />);
  await userEvent.press(screen.getByText('off'));
  // Still one call, the one from before: the hook's props carry disabled on to the Pressable.
  expect(control.onPress).toHaveBeenCalledTimes(1);
});

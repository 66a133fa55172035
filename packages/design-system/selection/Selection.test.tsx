/*
 * Tests the selection controls through what a user or screen reader meets: roles, checked and
 * disabled states, presses and resolved styles. Small builders draw a group holding one item of
 * value 1, and tables run the same check over many controls. The controls never change their own
 * value, so most press tests inspect the calls recorded by one shared mock.
 */
import { orlentaTheme } from '@tessel/orlenta-theme';
import { type ColorToken, createProvider, Tessel } from '@tessel/theme';
import { render, screen, userEvent } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { getAnimatedStyle } from 'react-native-reanimated';
import { Checkbox } from './Checkbox';
import { DeletableChips } from './DeletableChips';
import { MultiChips } from './MultiChips';
import { MultiTiles } from './MultiTiles';
import { RadioGroup } from './RadioGroup';
import { SingleChips } from './SingleChips';
import { SingleTiles } from './SingleTiles';
import { Switch } from './Switch';

/**
 * The chips under test are drawn without a provider, so the expected colours come from a default
 * theme.
 */
const { color } = Tessel.create();
/**
 * Styles arrive as nested arrays; flattening merges them, with later entries winning, so single
 * properties can be read.
 */
const styleOf = ({ props }: { props: { style?: object } }): ViewStyle & TextStyle =>
  StyleSheet.flatten(props.style);

const onChange = jest.fn();
// The mock is shared by all tests, and several compare its whole call list, so earlier calls must
// be dropped.
beforeEach(() => onChange.mockClear());

type Given = { disabled?: boolean; allowCheckedInteraction?: boolean };

const label = 'Two bedrooms';
/**
 * The item's value is fixed at 1: a group value of 1 makes it chosen, while 2 or `'1'` does not.
 */
const chip = (value: unknown, group: Given = {}, view: Given = {}) => (
  <SingleChips value={value} onSelectionChange={onChange} {...group}>
    <SingleChips.View value={1} {...view}>
      <SingleChips.View.Label>{label}</SingleChips.View.Label>
    </SingleChips.View>
  </SingleChips>
);
const radio = (value: unknown, view: Given = {}) => (
  <RadioGroup value={value} onValueChange={onChange}>
    <RadioGroup.Radio value={1} {...view} />
  </RadioGroup>
);
const tile = (value: unknown, group: Given = {}, view: Given = {}) => (
  <SingleTiles value={value} onSelectionChange={onChange} {...group}>
    <SingleTiles.View value={1} {...view}>
      <SingleTiles.View.Label>{label}</SingleTiles.View.Label>
    </SingleTiles.View>
  </SingleTiles>
);

// Rows with `'1'` prove that values are compared strictly, as the item's value is the number 1.
// The bare MultiTiles row expects `{}` although the call carries `{ checked: undefined }`, because
// `toEqual` ignores undefined properties. A chosen tile speaks up only with
// `allowCheckedInteraction`, whereas a chosen chip does so without it.
test.each<[role: string, checked: boolean | 'mixed', told: unknown, draw: () => ReactElement]>([
  ['checkbox', false, false, () => <Checkbox onCheckedChange={onChange} />],
  ['checkbox', true, true, () => <Checkbox checked onCheckedChange={onChange} />],
  [
    'checkbox',
    'mixed',
    true,
    () => <Checkbox checked="indeterminate" onCheckedChange={onChange} />,
  ],
  ['switch', false, false, () => <Switch onCheckedChange={onChange} />],
  ['switch', true, true, () => <Switch checked isLoading onCheckedChange={onChange} />],
  ['checkbox', false, { checked: false }, () => <MultiChips onSelectionChange={onChange} />],
  ['checkbox', true, { checked: true }, () => <MultiChips checked onSelectionChange={onChange} />],
  ['checkbox', false, {}, () => <MultiTiles onSelectionChange={onChange} />],
  ['checkbox', true, { checked: true }, () => <MultiTiles checked onSelectionChange={onChange} />],
  ['radio', false, 1, () => radio('1')],
  ['radio', true, 1, () => radio(1)],
  ['radio', false, { value: 1 }, () => chip('1')],
  ['radio', true, { value: 1 }, () => chip(1)],
  ['radio', false, { value: 1 }, () => tile('1')],
  ['radio', true, { value: 1 }, () => tile(1, {}, { allowCheckedInteraction: true })],
])('a pressed %s, checked %s, tells %j', async (role, checked, told, draw) => {
  render(draw());
  // The query filters by `checked`, so it also asserts the starting state and throws if that is
  // wrong.
  await userEvent.press(screen.getByRole(role, { checked }));
  // Comparing the whole list proves there was exactly one call, with `told` as its only argument.
  expect(onChange.mock.calls).toEqual([[told]]);
  // The owner decides, so nothing has changed yet.
  screen.getByRole(role, { checked });
});

// In the last two rows the item says `disabled: false`, which must not lift the group's `true`.
test.each<[string, () => ReactElement]>([
  ['checkbox', () => <Checkbox disabled onCheckedChange={onChange} />],
  ['switch', () => <Switch disabled onCheckedChange={onChange} />],
  ['radio', () => radio(2, { disabled: true })],
  ['chip', () => chip(2, {}, { disabled: true })],
  ['chip of a disabled group', () => chip(2, { disabled: true }, { disabled: false })],
  ['tile of a disabled group', () => tile(2, { disabled: true }, { disabled: false })],
])('a disabled %s takes no press', async (_, draw) => {
  render(draw());
  // Finding the element by `disabled: true` also proves that the state is exposed to
  // accessibility.
  await userEvent.press(screen.getByRole(/checkbox|switch|radio/, { disabled: true }));
  expect(onChange).not.toHaveBeenCalled();
});

// This is the default that `allowCheckedInteraction` lifts in the table of presses above.
test('a press on the chosen tile says nothing', async () => {
  render(tile(1));
  await userEvent.press(screen.getByRole('radio'));
  expect(onChange).not.toHaveBeenCalled();
});

// Tokens are listed as background, border, then text. The unchosen chip has no background token,
// so its fill must equal whatever `color(undefined)` gives.
test.each<[ReactElement, (ColorToken | undefined)[]]>([
  [chip(1), ['fill/hover/secondary', 'border/active/tertiary', 'text/active/primary']],
  [chip(2), [undefined, 'border/active/primary', 'text/active/secondary']],
  [
    chip(1, { disabled: true }),
    ['fill/inactive/primary', 'border/inactive/primary', 'text/inactive/tertiary'],
  ],
])('a chip has the colours of its state: %#', (drawn, tokens) => {
  render(drawn);
  const { backgroundColor, borderColor } = styleOf(screen.getByRole('radio'));
  expect([backgroundColor, borderColor, styleOf(screen.getByText(label)).color]).toEqual(
    tokens.map((token) => color(token)),
  );
});

test('a removable chip listens at its close icon alone, which only the group disables', async () => {
  // The view stays disabled throughout and only the group's flag varies, which separates the
  // effects of the two.
  const chips = (disabled: boolean) => (
    <DeletableChips disabled={disabled} onSelectionChange={onChange}>
      <DeletableChips.View value="rent" disabled>
        <DeletableChips.View.Label>{label}</DeletableChips.View.Label>
      </DeletableChips.View>
    </DeletableChips>
  );
  const { rerender } = render(chips(false));
  await userEvent.press(screen.getByText(label));
  expect(onChange).not.toHaveBeenCalled();
  await userEvent.press(screen.getByRole('button'));
  // The group is now disabled, so the next press must add nothing: the single call expected at the
  // end comes from the press before this.
  rerender(chips(true));
  await userEvent.press(screen.getByRole('button'));
  expect(onChange.mock.calls).toEqual([[{ value: 'rent' }]]);
});

test('the chevron of a checkbox leaves the press to it unless it has one of its own', async () => {
  const onPressIcon = jest.fn();
  const checkbox = (chevron: ReactElement) => (
    <Checkbox onCheckedChange={onChange} suffixIcon={chevron} />
  );
  const { rerender } = render(checkbox(<Checkbox.IconChevronDown testID="chevron" />));
  await userEvent.press(screen.getByTestId('chevron'));
  // With no handler of its own, the chevron lets the press through to the checkbox.
  expect(onChange).toHaveBeenCalledTimes(1);
  rerender(checkbox(<Checkbox.IconChevronDown testID="chevron" onPressIcon={onPressIcon} />));
  await userEvent.press(screen.getByTestId('chevron'));
  expect(onPressIcon).toHaveBeenCalledTimes(1);
  // The count is still 1 from the first press, so the chevron's own handler kept the second from
  // the checkbox.
  expect(onChange).toHaveBeenCalledTimes(1);
});

test('a switch slides its knob within 120 ms', () => {
  // Fake timers let the animation be stopped at a chosen moment.
  jest.useFakeTimers();
  const { rerender } = render(<Switch />);
  // Looks the indicator up anew on each call, so it reads the style as it is at that moment.
  const track = () => getAnimatedStyle(screen.getByTestId('switch-indicator')).backgroundColor;
  const off = track();
  rerender(<Switch checked />);
  // 60 ms is halfway through the slide; the 80 ms added below make 140, safely past its end at
  // 120.
  jest.advanceTimersByTime(60);
  const between = track();
  jest.advanceTimersByTime(80);
  const on = track();
  // Three different colours mean that the middle one was interpolated rather than jumped to.
  expect(new Set([off, between, on]).size).toBe(3);
  // A switch mounted as checked must show its final colour at once; no time is advanced before the
  // check.
  render(<Switch checked />);
  expect(track()).toBe(on);
  // Later tests need real timers again.
  jest.useRealTimers();
});

// The same tile is drawn under a provider with another theme, so the radius must come from there
// and not from a constant.
test('a tile takes its corners from the brand', () => {
  const Orlenta = createProvider({ theme: { light: orlentaTheme } });
  render(<Orlenta>{tile(1)}</Orlenta>);
  expect(styleOf(screen.getByTestId('tessel-tile')).borderRadius).toBe(8);
});

test('parts say where they belong', () => {
  // React logs errors thrown while rendering; the stub keeps these expected ones out of the
  // output.
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  expect(() => render(<SingleChips.View />)).toThrow(
    'useSelection must be used within a Selection',
  );
  expect(() => render(<SingleTiles.View.Label />)).toThrow(
    'useSelectionView must be used within a SelectionView',
  );
  expect(() => render(<Switch.Label />)).toThrow(
    "Component must be wrapped within Tessel selection control's Switch",
  );
  // The icon's child is a string here, which cannot be cloned as an Svg.
  expect(() =>
    render(
      <MultiChips>
        <MultiChips.Icon>{label}</MultiChips.Icon>
      </MultiChips>,
    ),
  ).toThrow('children must be an Svg');
});

import type { BottomSheetHandle } from '@tessel/bottom-sheet';
import { type ColorToken, Tessel } from '@tessel/theme';
import { act, render, screen, userEvent } from '@testing-library/react-native';
import { useRef, useState } from 'react';
import { getAnimatedStyle } from 'react-native-reanimated';
import { SelectField, type SelectFieldProps } from './SelectField';
import { SelectFieldItem } from './SelectFieldItem';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

function States({ onDismiss, ...field }: SelectFieldProps) {
  const sheet = useRef<BottomSheetHandle>(null);
  const [state, setState] = useState('');
  const close = () => sheet.current?.close();
  return (
    <SelectField
      ref={sheet}
      headerTitle="State"
      onDismiss={() => {
        close();
        onDismiss?.();
      }}
      renderContent={
        <SelectFieldItem
          value="Selangor"
          isActive={state === 'Selangor'}
          onPress={() => {
            setState('Selangor');
            close();
          }}
        />
      }
      {...field}
    >
      <SelectField.InputLayout testID="face" onPress={() => sheet.current?.open()}>
        <SelectField.InputLayout.Content value={state} />
        <SelectField.InputLayout.IconArrow testID="arrow" />
      </SelectField.InputLayout>
    </SelectField>
  );
}

const arrow = () => {
  act(() => jest.advanceTimersByTime(350));
  return getAnimatedStyle(screen.getByTestId('arrow')).transform;
};
const turned = (angle: number) => [{ rotate: `${angle}deg` }];
const face = (expanded: boolean) => screen.getByRole('button', { expanded });

test('the agent chooses from the sheet', async () => {
  const user = userEvent.setup();
  const onDismiss = jest.fn();
  render(<States onDismiss={onDismiss} />);
  expect(face(false)).toHaveTextContent('Select an option');

  await user.press(face(false));
  expect(arrow()).toEqual(turned(-180));
  expect(face(true)).toBeOnTheScreen();
  await user.press(screen.getByRole('button', { name: 'Selangor', selected: false }));
  expect(face(false)).toHaveTextContent('Selangor');
  expect(arrow()).toEqual(turned(0));
  expect(screen.queryByRole('button', { selected: true })).toBeNull();
  expect(onDismiss).toHaveBeenCalledTimes(1);

  await user.press(face(false));
  await user.press(screen.getByRole('button', { name: 'Dismiss' }));
  expect(face(false)).toHaveTextContent('Selangor');
  expect(arrow()).toEqual(turned(0));
  expect(onDismiss).toHaveBeenCalledTimes(2);
});

test('a field whose face leads elsewhere keeps its arrow down', async () => {
  render(<States renderContent={undefined} />);
  await userEvent.setup().press(face(false));
  expect(arrow()).toEqual(turned(0));
});

test.each<[SelectFieldProps, string | undefined, ColorToken, shown: string]>([
  [{}, '', 'text/active/secondary', 'Choose a city'],
  [{}, 'Ipoh', 'text/active/primary', 'Ipoh'],
  [{ disabled: true }, 'Ipoh', 'text/inactive/primary', 'Ipoh'],
  [{ error: true, disabled: true }, undefined, 'text/error/primary', 'Choose a city'],
])('given %j and the value %j, the face shows it as it stands', (field, value, token, shown) => {
  render(
    <SelectField {...field}>
      <SelectField.InputLayout.Content value={value} placeholder="Choose a city" />
    </SelectField>,
  );
  expect(screen.getByText(shown)).toHaveStyle({ color: Tessel.create().color(token) });
});

import { HomeDoorHouseOutline } from '@tessel/icons';
import { orlentaTheme } from '@tessel/orlenta-theme';
import { type ColorToken, createProvider, Tessel } from '@tessel/theme';
import { fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { type ComponentProps, createRef, useState } from 'react';
import { StyleSheet, type TextInput, type TextStyle, type ViewStyle } from 'react-native';
import type { InputProps } from './Input';
import { TextField, type TextFieldProps } from './TextField';

const { color } = Tessel.create();
const texts = { title: 'Asking price', unit: 'sqft', help: 'Without parking' };

type SampleProps = {
  field?: TextFieldProps;
  row?: ComponentProps<typeof TextField.InputLayout>;
  input?: InputProps;
};

function Sample({ field, row, input }: SampleProps) {
  const [value, setValue] = useState('');
  return (
    <TextField currentLength={value.length} {...field}>
      <TextField.TitleLayout>
        <TextField.TitleLayout.Title>{texts.title}</TextField.TitleLayout.Title>
      </TextField.TitleLayout>
      <TextField.InputLayout testID="row" {...row}>
        <TextField.InputLayout.Icon>
          <HomeDoorHouseOutline testID="icon" />
        </TextField.InputLayout.Icon>
        <TextField.InputLayout.Input value={value} onChangeText={setValue} {...input} />
        <TextField.InputLayout.Text>{texts.unit}</TextField.InputLayout.Text>
        <TextField.InputLayout.Badge count={3} />
      </TextField.InputLayout>
      <TextField.HelperLayout>
        <TextField.HelperLayout.HelpText>{texts.help}</TextField.HelperLayout.HelpText>
        <TextField.HelperLayout.Counter testID="counter" />
      </TextField.HelperLayout>
    </TextField>
  );
}

const input = () => screen.getByLabelText(texts.title);
const styleOf = ({ props }: { props: { style?: object } }): ViewStyle & TextStyle =>
  StyleSheet.flatten(props.style);
const border = () => styleOf(screen.getByTestId('row')).borderColor;

test('what is typed is counted and stops at the limit', async () => {
  render(<Sample field={{ maxLength: 4 }} />);
  await userEvent.type(input(), '125000');
  expect(input()).toHaveDisplayValue('1250');
  expect(screen.getByTestId('counter')).toHaveTextContent('4/4');

  screen.rerender(<Sample field={{ currentLength: undefined }} />);
  expect(screen.getByTestId('counter')).toHaveTextContent('0/0');
});

test('only what is wrong is said by itself', () => {
  render(<Sample />);
  expect(screen.queryByRole('alert')).toBeNull();
  screen.rerender(<Sample field={{ error: true }} />);
  expect(screen.getByRole('alert')).toHaveTextContent(texts.help);
});

test('a press beside the input begins typing, and the border shows it', async () => {
  const ref = createRef<TextInput>();
  const onPress = jest.fn();
  render(<Sample row={{ onPress }} input={{ ref }} />);
  const focus = jest.spyOn(ref.current as TextInput, 'focus');
  await userEvent.press(screen.getByTestId('icon'));
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(focus).toHaveBeenCalledTimes(1);

  fireEvent(input(), 'focus');
  expect(border()).toBe(color('border/active/tertiary'));
  fireEvent(input(), 'blur');
  expect(border()).toBe(color('border/active/primary'));
});

const inactiveRow: ColorToken[] = ['fill/inactive/primary', 'border/inactive/primary'];

test.each<[SampleProps, ColorToken[]]>([
  [
    {},
    [
      'fill/neutral/secondary',
      'border/active/primary',
      'text/active/primary',
      'text/active/secondary',
      'fill/active/primary',
    ],
  ],
  [
    { field: { disabled: true } },
    [...inactiveRow, 'text/inactive/primary', 'text/inactive/primary', 'fill/inactive/tertiary'],
  ],
  [
    { field: { disabled: true, error: true } },
    [
      'fill/error/secondary',
      'border/error/primary',
      'text/error/primary',
      'text/error/primary',
      'text/error/primary',
    ],
  ],
  // The row alone is inactive.
  [
    { row: { disabled: true } },
    [...inactiveRow, 'text/active/primary', 'text/active/secondary', 'fill/active/primary'],
  ],
])('given %j, every part has the colours of its state', (props, tokens) => {
  render(<Sample {...props} />);
  const row = styleOf(screen.getByTestId('row'));
  expect([
    row.backgroundColor,
    row.borderColor,
    styleOf(input()).color,
    styleOf(screen.getByText(texts.help)).color,
    styleOf(screen.getByText('3')).backgroundColor,
  ]).toEqual(tokens.map((token) => color(token)));
});

test('where nothing can be typed, a press opens what the caller opens', async () => {
  const [onInput, onRow] = [jest.fn(), jest.fn()];
  render(<Sample row={{ onPress: onRow }} input={{ readOnly: true, onPress: onInput }} />);
  await userEvent.press(screen.getByRole('combobox', { name: texts.title }));
  expect([onInput, onRow].map(({ mock }) => mock.calls.length)).toEqual([1, 0]);

  screen.rerender(<Sample row={{ onPress: onRow }} input={{ editable: false }} />);
  await userEvent.press(input());
  expect(onRow).toHaveBeenCalledTimes(1);

  screen.rerender(<Sample field={{ disabled: true }} row={{ onPress: onRow }} />);
  await userEvent.press(input());
  expect(onRow).toHaveBeenCalledTimes(1);
});

test('the corners of the row are those of the brand', () => {
  render(<Sample />);
  expect(screen.getByTestId('row')).toHaveStyle({ borderRadius: 12 });
  render(<Sample />, { wrapper: createProvider({ theme: { light: orlentaTheme } }) });
  expect(screen.getByTestId('row')).toHaveStyle({ borderRadius: 8 });
});

test.each([
  [
    'outside a field',
    <TextField.InputLayout key="alone" />,
    "Component must be wrapped within Tessel's TextField",
  ],
  [
    'with a text for an icon',
    <TextField key="icon">
      <TextField.InputLayout.Icon>{texts.unit}</TextField.InputLayout.Icon>
    </TextField>,
    'children must be an Svg',
  ],
])('a part %s is refused', (_, part, message) => {
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  expect(() => render(part)).toThrow(message);
});

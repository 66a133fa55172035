import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { Text } from './Text';

test.each([
  [{}, { fontFamily: 'Inter-Regular', fontSize: 18, color: '#0D1011' }],
  [
    { typography: 'label/s', style: { color: 'red' } },
    { fontSize: 14, color: 'red' },
  ],
  [{ underline: true }, { textDecorationLine: 'underline' }],
  [{ strikethrough: true }, { textDecorationLine: 'line-through' }],
  [{ underline: true, strikethrough: true }, { textDecorationLine: 'underline line-through' }],
] as const)('text given %j is drawn in %j', (props, style) => {
  render(<Text {...props}>Two-bedroom flat</Text>);
  expect(StyleSheet.flatten(screen.getByText('Two-bedroom flat').props.style)).toMatchObject(style);
});

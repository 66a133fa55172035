import { Icon } from '@tessel/icon';
import { render, screen } from '@testing-library/react-native';
import { processColor, StyleSheet } from 'react-native';
import { BaseColors } from '../theme/BaseColors';
import { iconByName } from './iconByName';
import * as icons from './icons';

const red = BaseColors.text.active.quaternary;

test('every icon is found by its name and drawn in the given size and colour', () => {
  for (const [name, icon] of Object.entries(icons)) {
    expect(iconByName(name)).toBe(icon);
    render(<Icon icon={icon} width={20} color="icon/brand/red" testID={name} />);
    expect(StyleSheet.flatten(screen.getByTestId(name).props.style)).toMatchObject({
      width: 20,
      height: 24,
    });
    expect(JSON.stringify(screen.toJSON())).toContain(String(processColor(red)));
    screen.unmount();
  }
});

test('a name from outside that is no icon gives none', () => {
  expect(['', 'bell', '__esModule', 'constructor'].map(iconByName)).toEqual(
    Array(4).fill(undefined),
  );
});

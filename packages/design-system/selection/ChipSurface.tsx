/*
 * Draws the pressable body shared by the chips. Colours follow `checked` and `state`, while
 * spacing and corner radius come from the theme.
 */
import { Surface } from '@tessel/surface';
import { oncePerTheme, useTessel } from '@tessel/theme';
import { StyleSheet } from 'react-native';
import { BORDER_WIDTH, CHIP_MIN_WIDTH } from './constants';
import { type Item, itemBackgroundColor, itemBorderColor } from './itemColors';
import type { ControlProps } from './useControl';

/**
 * Yields the `chip` entry itself, so the result can go straight into a style array.
 */
const chipStyle = oncePerTheme(
  ({ spacing }) =>
    StyleSheet.create({
      chip: {
        flexDirection: 'row',
        alignSelf: 'flex-start',
        justifyContent: 'center',
        paddingHorizontal: spacing('x3'),
        paddingVertical: spacing('x2'),
        gap: spacing('x2'),
        minWidth: CHIP_MIN_WIDTH,
      },
    }).chip,
);

/** The shape of every chip. */
export function ChipSurface({ checked, state, style, ...pressable }: ControlProps & Item) {
  // `pressable` is spread after the colours, so a caller may replace them, as DeletableChips does
  // with `backgroundColor`.
  const tessel = useTessel();
  return (
    <Surface.Pressable
      backgroundColor={itemBackgroundColor({ checked, state }, 'chip')}
      borderColor={itemBorderColor({ checked, state })}
      borderWidth={BORDER_WIDTH}
      borderRadius={tessel.selectionControlsChipsBorderRadius()}
      {...pressable}
      style={[chipStyle(tessel), style]}
    />
  );
}

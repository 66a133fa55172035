import { Surface } from '@tessel/surface';
import { oncePerTheme, useTessel } from '@tessel/theme';
import { StyleSheet, View } from 'react-native';
import {
  TILES_BORDER_SELECTED,
  TILES_BORDER_UNSELECTED,
  TILES_MIN_HEIGHT,
  TILES_MIN_WIDTH,
  TILES_WIDTH,
} from './constants';
import { type Item, itemBackgroundColor, itemBorderColor } from './itemColors';
import type { ControlProps } from './useControl';

const tileStyle = oncePerTheme(
  ({ spacing }) =>
    StyleSheet.create({
      tile: {
        width: TILES_WIDTH,
        minWidth: TILES_MIN_WIDTH,
        minHeight: TILES_MIN_HEIGHT,
        padding: spacing('x4'),
      },
    }).tile,
);

/** The shape of every tile. Its border lies over it, so that a thicker one moves no content. */
export function TileSurface({
  checked,
  state,
  style,
  children,
  ...pressable
}: ControlProps & Item) {
  const tessel = useTessel();
  const radius = tessel.selectionTileBorderRadius();
  const item = { checked, state };
  return (
    <Surface.Pressable
      backgroundColor={itemBackgroundColor(item, 'tile')}
      foregroundColor={state?.pressed ? 'fill/hover/secondary' : undefined}
      borderRadius={radius}
      {...pressable}
      style={[tileStyle(tessel), style]}
    >
      <View
        style={[
          styles.border,
          {
            borderColor: tessel.color(itemBorderColor(item)),
            borderRadius: tessel.borderRadius(radius),
            borderWidth: checked ? TILES_BORDER_SELECTED : TILES_BORDER_UNSELECTED,
          },
        ]}
      />
      {children}
    </Surface.Pressable>
  );
}

const styles = StyleSheet.create({
  border: { ...StyleSheet.absoluteFill, pointerEvents: 'box-none' },
});

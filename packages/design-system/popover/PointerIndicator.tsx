import { useTessel } from '@tessel/theme';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { POINTER_HEIGHT, POINTER_WIDTH } from './constants';

const OUTLINE = 1;

type Pointer = {
  triangle: (halfBase: number, length: number, color: string) => ViewStyle;
  /** Of the fill within the outline. */
  inset: ViewStyle;
};

const upright = (halfBase: number) => ({ borderLeftWidth: halfBase, borderRightWidth: halfBase });
const lying = (halfBase: number) => ({ borderTopWidth: halfBase, borderBottomWidth: halfBase });

/** By the side of the anchor on which the box stands. */
const pointers: Partial<Record<string, Pointer>> = {
  bottom: {
    triangle: (halfBase, length, color) => ({
      ...upright(halfBase),
      borderBottomWidth: length,
      borderBottomColor: color,
    }),
    inset: { top: 2, left: 1 },
  },
  top: {
    triangle: (halfBase, length, color) => ({
      ...upright(halfBase),
      borderTopWidth: length,
      borderTopColor: color,
    }),
    inset: { top: -1, left: 1 },
  },
  right: {
    triangle: (halfBase, length, color) => ({
      ...lying(halfBase),
      borderRightWidth: length,
      borderRightColor: color,
    }),
    inset: { top: 1, left: 2 },
  },
  left: {
    triangle: (halfBase, length, color) => ({
      ...lying(halfBase),
      borderLeftWidth: length,
      borderLeftColor: color,
    }),
    inset: { top: 1, left: -1 },
  },
};

type PointerIndicatorProps = { style?: StyleProp<ViewStyle>; direction: string };

/** Points from a popover to its anchor, in the popover's fill and outline. */
export function PointerIndicator({ style, direction }: PointerIndicatorProps) {
  const { color } = useTessel();
  const pointer = pointers[direction];
  if (!pointer) return null;

  const { triangle, inset } = pointer;
  const halfBase = POINTER_WIDTH / 2;
  const outer = triangle(
    halfBase + OUTLINE,
    POINTER_HEIGHT + OUTLINE,
    color('border/active/primary'),
  );
  const inner = triangle(halfBase, POINTER_HEIGHT, color('fill/neutral/quaternary'));
  return (
    <View style={[styles.pointer, style]}>
      <View style={[styles.triangle, outer]} />
      <View style={[styles.triangle, styles.fill, inset, inner]} />
    </View>
  );
}

const styles = StyleSheet.create({
  pointer: { position: 'absolute' },
  // A view without a size is drawn by its borders alone: one coloured, the two beside it clear.
  triangle: { width: 0, height: 0, borderStyle: 'solid', borderColor: 'transparent' },
  fill: { position: 'absolute' },
});

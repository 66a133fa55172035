/*
 * Sizes and colours the icon given as `children` to suit its item's state. The child must be an
 * Svg, or cloning throws.
 */
import { cloneIcon } from '@tessel/icon';
import type { TesselIconProps } from '@tessel/icons';
import { useTessel } from '@tessel/theme';
import type { ReactNode } from 'react';
import { DEFAULT_ICON_SIZE } from './constants';
import { type Item, itemIconColor } from './itemColors';

export type ItemIconProps = TesselIconProps & { iconSize?: number; children?: ReactNode };

/** The one vector icon of a chip or tile. */
export function ItemIcon({
  item,
  iconSize = DEFAULT_ICON_SIZE,
  children,
  ...icon
}: ItemIconProps & { item: Item }) {
  // The caller's own props are spread last, so an explicit `fill` or `width` wins.
  const fill = useTessel().color(itemIconColor(item));
  return cloneIcon(children, { width: iconSize, height: iconSize, fill, ...icon });
}

import { useTessel } from '@tessel/theme';
import { TILES_ICON_SIZE } from './constants';
import { ItemIcon, type ItemIconProps } from './ItemIcon';
import type { Item } from './itemColors';

export const TileIcon = (icon: ItemIconProps & { item: Item }) => (
  <ItemIcon
    iconSize={TILES_ICON_SIZE}
    style={{ marginBottom: useTessel().spacing('x1') }}
    {...icon}
  />
);

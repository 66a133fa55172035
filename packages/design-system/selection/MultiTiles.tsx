/*
 * Draws a single tile that acts as a checkbox, with optional label, secondary text, badge and
 * icon. The tile shares its `checked` and `state` through the selection context, and the parts
 * read them from there to match its look. The value belongs to the owner, who must pass a new one
 * after each press.
 */
import type { TextProps } from '@tessel/text';
import { useTessel, withStaticProperties } from '@tessel/theme';
import type { ViewProps } from 'react-native';
import { ControlText } from './ControlText';
import type { ItemIconProps } from './ItemIcon';
import { itemTextColor } from './itemColors';
import { SelectionProvider, useSelection } from './SelectionProvider';
import { TileBadge } from './TileBadge';
import { TileIcon } from './TileIcon';
import { TileSurface } from './TileSurface';
import { type ControlProps, useControl } from './useControl';

export type MultiTilesProps = ControlProps & {
  checked?: boolean;
  /** Called with the value before the press; an absent one stays absent. */
  onSelectionChange?: (change: { checked?: boolean }) => void;
};

function MultiTilesRoot({
  checked,
  onSelectionChange,
  style,
  children,
  testID = 'tessel-multi-tiles',
  ...rest
}: MultiTilesProps) {
  // `checked` has no default, so an untouched tile reports `{ checked: undefined }`. Accessibility
  // still needs a definite answer, hence the `Boolean(checked)` below, which announces that tile
  // as unchecked.
  const { props, state } = useControl(rest, () => onSelectionChange?.({ checked }));
  const item = { checked, state };
  return (
    <TileSurface
      accessibilityRole="checkbox"
      aria-checked={Boolean(checked)}
      {...props}
      {...item}
      testID={testID}
      style={style}
    >
      <SelectionProvider {...item}>{children}</SelectionProvider>
    </TileSurface>
  );
}
MultiTilesRoot.displayName = 'MultiTiles';

const MultiTilesLabel = (text: TextProps) => (
  <ControlText typography="label/s" color={itemTextColor(useSelection())} {...text} />
);
MultiTilesLabel.displayName = 'MultiTiles.Label';

const MultiTilesSecondaryText = (text: TextProps) => (
  <ControlText typography="caption/xs" color={itemTextColor(useSelection())} {...text} />
);
MultiTilesSecondaryText.displayName = 'MultiTiles.SecondaryText';

/**
 * `state` is read with `?.` because the same context also serves groups, which may give none. The
 * margin stands first in the array so that the caller's `style` can override it.
 */
const MultiTilesBadge = ({ style, ...badge }: ViewProps) => (
  <TileBadge
    disabled={useSelection().state?.disabled}
    {...badge}
    style={[{ marginBottom: useTessel().spacing('x1') }, style]}
  />
);
MultiTilesBadge.displayName = 'MultiTiles.Badge';

const MultiTilesIcon = (icon: ItemIconProps) => <TileIcon item={useSelection()} {...icon} />;
MultiTilesIcon.displayName = 'MultiTiles.Icon';

/** One tile of several that may be chosen together. */
export const MultiTiles = withStaticProperties(MultiTilesRoot, {
  Label: MultiTilesLabel,
  SecondaryText: MultiTilesSecondaryText,
  Badge: MultiTilesBadge,
  Icon: MultiTilesIcon,
});

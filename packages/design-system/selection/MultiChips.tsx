/*
 * Draws a single chip that acts as a checkbox. It needs no group above it: it puts its own
 * `checked` and `state` into the selection context, where its label and icon find them to pick
 * their colours. It keeps no value itself, so the owner must pass a new `checked` after a press.
 */
import type { TextProps } from '@tessel/text';
import { withStaticProperties } from '@tessel/theme';
import { ChipSurface } from './ChipSurface';
import { ControlText } from './ControlText';
import { ItemIcon, type ItemIconProps } from './ItemIcon';
import { itemTextColor } from './itemColors';
import { SelectionProvider, useSelection } from './SelectionProvider';
import { type ControlProps, useControl } from './useControl';

export type MultiChipsProps = ControlProps & {
  checked?: boolean;
  /** Called with the value before the press. */
  onSelectionChange?: (change: { checked: boolean }) => void;
};

function MultiChipsRoot({
  checked = false,
  onSelectionChange,
  style,
  children,
  ...rest
}: MultiChipsProps) {
  // The prop is echoed, not toggled: an unchecked chip reports `{ checked: false }`, and the owner
  // then stores `true`.
  const { props, state } = useControl(rest, () => onSelectionChange?.({ checked }));
  const item = { checked, state };
  return (
    <ChipSurface
      accessibilityRole="checkbox"
      aria-checked={checked}
      {...props}
      {...item}
      style={style}
    >
      <SelectionProvider {...item}>{children}</SelectionProvider>
    </ChipSurface>
  );
}
MultiChipsRoot.displayName = 'MultiChips';

const MultiChipsLabel = (text: TextProps) => (
  <ControlText typography="label/s" color={itemTextColor(useSelection())} {...text} />
);
MultiChipsLabel.displayName = 'MultiChips.Label';

const MultiChipsIcon = (icon: ItemIconProps) => <ItemIcon item={useSelection()} {...icon} />;
MultiChipsIcon.displayName = 'MultiChips.Icon';

/** One chip of several that may be chosen together. */
export const MultiChips = withStaticProperties(MultiChipsRoot, {
  Label: MultiChipsLabel,
  Icon: MultiChipsIcon,
});

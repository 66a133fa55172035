/*
 * Gives an option of a group its behaviour and leaves the look to `Shape`. It compares its value
 * with the group's, reports presses to the group, and hands the outcome to the shape and, through
 * context, to the children.
 */
import type { ComponentType } from 'react';
import type { Item } from './itemColors';
import { useSelection } from './SelectionProvider';
import { type SelectionViewProps, SelectionViewProvider } from './SelectionViewProvider';
import { type ControlProps, useControl } from './useControl';

type GroupItemProps = SelectionViewProps & {
  Shape: ComponentType<ControlProps & Item>;
  /** Whether a press on the chosen item is reported too. */
  allowCheckedInteraction?: boolean;
};

/** One of a group, of which one is chosen. */
export function GroupItem({
  Shape,
  value,
  disabled,
  allowCheckedInteraction,
  style,
  children,
  ...rest
}: GroupItemProps) {
  const group = useSelection();
  // Strict equality: a group value of `'1'` does not choose an item of `1`, and objects match by
  // reference.
  const checked = group.value === value;
  const { props, state } = useControl({ ...rest, disabled: group.disabled || disabled }, () => {
    if (!checked || allowCheckedInteraction) group.onSelectionChange?.({ value });
  });
  const item = { checked, state };
  return (
    <Shape accessibilityRole="radio" aria-checked={checked} {...props} {...item} style={style}>
      <SelectionViewProvider {...item} value={value}>
        {children}
      </SelectionViewProvider>
    </Shape>
  );
}

/*
 * Draws chips that each carry a close button. The group passes down `disabled` and the callback,
 * and each view passes its interaction state on to its label and icons. A press on the button
 * reports the view's value to the group. Nothing is removed here: the owner must stop rendering
 * that chip.
 */
import { CrossedCircleOutline } from '@tessel/icons';
import { useLabels } from '@tessel/labels';
import { usePressableState } from '@tessel/surface';
import type { TextProps } from '@tessel/text';
import { withStaticProperties } from '@tessel/theme';
import { Pressable } from 'react-native';
import { ChipSurface } from './ChipSurface';
import { ControlText } from './ControlText';
import { HIT_SLOP } from './constants';
import { hoverBackground } from './hoverBackground';
import { ItemIcon, type ItemIconProps } from './ItemIcon';
import { itemTextColor } from './itemColors';
import { type SelectionGroupProps, SelectionProvider, useSelection } from './SelectionProvider';
import {
  type SelectionViewProps,
  SelectionViewProvider,
  useSelectionView,
} from './SelectionViewProvider';

/**
 * `value` is left out of the props, since no chip is ever the chosen one.
 */
const DeletableChipsRoot = <Value,>(props: Omit<SelectionGroupProps<Value>, 'value'>) => (
  <SelectionProvider {...props} />
);
DeletableChipsRoot.displayName = 'DeletableChips';

/** A view's own `disabled` greys the chip, which can still be removed. */
function DeletableChipsView({ value, disabled, style, children, ...rest }: SelectionViewProps) {
  const group = useSelection();
  const { remove } = useLabels();
  // The chip's body must not take the press meant for the button. `box-none` comes after `props`,
  // so it holds whatever they contain: touches pass through the body but still reach its children.
  // `accessible={false}` keeps the body from merging the button into one accessible element.
  const { props, state } = usePressableState({ ...rest, disabled: group.disabled || disabled });
  return (
    <ChipSurface
      accessible={false}
      tabIndex={-1}
      backgroundColor={hoverBackground(state)}
      {...props}
      pointerEvents="box-none"
      state={state}
      style={style}
    >
      <SelectionViewProvider state={state} value={value}>
        {children}
        <Pressable
          accessibilityRole="button"
          aria-label={remove}
          testID="icon-close-id"
          hitSlop={HIT_SLOP}
          disabled={group.disabled}
          onPress={() => group.onSelectionChange?.({ value })}
        >
          <ChipIcon>
            <CrossedCircleOutline />
          </ChipIcon>
        </Pressable>
      </SelectionViewProvider>
    </ChipSurface>
  );
}
DeletableChipsView.displayName = 'DeletableChips.View';

/**
 * The view is provided without `checked`, so a label's colour varies with the interaction state
 * alone.
 */
const ChipLabel = (text: TextProps) => (
  <ControlText typography="label/s" color={itemTextColor(useSelectionView())} {...text} />
);
ChipLabel.displayName = 'DeletableChips.View.Label';

/**
 * Also wraps the close icon, which therefore matches any icon the caller adds.
 */
const ChipIcon = (icon: ItemIconProps) => <ItemIcon item={useSelectionView()} {...icon} />;
ChipIcon.displayName = 'DeletableChips.View.Icon';

/** Chips that can be removed one by one. */
export const DeletableChips = withStaticProperties(DeletableChipsRoot, {
  View: withStaticProperties(DeletableChipsView, { Label: ChipLabel, Icon: ChipIcon }),
});

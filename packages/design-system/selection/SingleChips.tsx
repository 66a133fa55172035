import type { TextProps } from '@tessel/text';
import { withStaticProperties } from '@tessel/theme';
import { ChipSurface } from './ChipSurface';
import { ControlText } from './ControlText';
import { GroupItem } from './GroupItem';
import { ItemIcon, type ItemIconProps } from './ItemIcon';
import { itemTextColor } from './itemColors';
import { type SelectionGroupProps, SelectionProvider } from './SelectionProvider';
import { type SelectionViewProps, useSelectionView } from './SelectionViewProvider';

const SingleChipsRoot = <Value,>(props: SelectionGroupProps<Value>) => (
  <SelectionProvider {...props} />
);
SingleChipsRoot.displayName = 'SingleChips';

const SingleChipsView = ({ testID = 'tessel-chip', ...view }: SelectionViewProps) => (
  <GroupItem Shape={ChipSurface} allowCheckedInteraction {...view} testID={testID} />
);
SingleChipsView.displayName = 'SingleChips.View';

const ChipLabel = (text: TextProps) => (
  <ControlText typography="label/s" color={itemTextColor(useSelectionView())} {...text} />
);
ChipLabel.displayName = 'SingleChips.View.Label';

const PrefixIcon = (icon: ItemIconProps) => <ItemIcon item={useSelectionView()} {...icon} />;
PrefixIcon.displayName = 'SingleChips.View.PrefixIcon';

const SuffixIcon = (icon: ItemIconProps) => <ItemIcon item={useSelectionView()} {...icon} />;
SuffixIcon.displayName = 'SingleChips.View.SuffixIcon';

/** Chips of which one is chosen. */
export const SingleChips = withStaticProperties(SingleChipsRoot, {
  View: withStaticProperties(SingleChipsView, { Label: ChipLabel, PrefixIcon, SuffixIcon }),
});

import type { TextProps } from '@tessel/text';
import { withStaticProperties } from '@tessel/theme';
import type { ViewProps } from 'react-native';
import { ControlText } from './ControlText';
import { GroupItem } from './GroupItem';
import type { ItemIconProps } from './ItemIcon';
import { itemTextColor } from './itemColors';
import { type SelectionGroupProps, SelectionProvider } from './SelectionProvider';
import { type SelectionViewProps, useSelectionView } from './SelectionViewProvider';
import { TileBadge } from './TileBadge';
import { TileIcon } from './TileIcon';
import { TileSurface } from './TileSurface';

const SingleSelectionComponent = <Value,>(props: SelectionGroupProps<Value>) => (
  <SelectionProvider {...props} />
);
SingleSelectionComponent.displayName = 'SingleTiles';

export type SingleTilesViewProps = SelectionViewProps & {
  /** Whether a press on the chosen tile is reported too. */
  allowCheckedInteraction?: boolean;
};

const SingleTilesView = ({ testID = 'tessel-tile', ...view }: SingleTilesViewProps) => (
  <GroupItem Shape={TileSurface} {...view} testID={testID} />
);
SingleTilesView.displayName = 'SingleTiles.View';

const SingleTilesLabel = (text: TextProps) => (
  <ControlText typography="label/s" color={itemTextColor(useSelectionView())} {...text} />
);
SingleTilesLabel.displayName = 'SingleTiles.View.Label';

const SingleTilesSecondaryText = (text: TextProps) => (
  <ControlText typography="caption/xs" color={itemTextColor(useSelectionView())} {...text} />
);
SingleTilesSecondaryText.displayName = 'SingleTiles.View.SecondaryText';

const SingleTilesBadge = (badge: ViewProps) => (
  <TileBadge disabled={useSelectionView().state?.disabled} {...badge} />
);
SingleTilesBadge.displayName = 'SingleTiles.View.Badge';

const SingleTilesIcon = (icon: ItemIconProps) => <TileIcon item={useSelectionView()} {...icon} />;
SingleTilesIcon.displayName = 'SingleTiles.View.Icon';

/** Tiles of which one is chosen. */
export const SingleTiles = withStaticProperties(SingleSelectionComponent, {
  View: withStaticProperties(SingleTilesView, {
    Label: SingleTilesLabel,
    SecondaryText: SingleTilesSecondaryText,
    Badge: SingleTilesBadge,
    Icon: SingleTilesIcon,
  }),
});

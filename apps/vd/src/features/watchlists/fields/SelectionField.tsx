import {
  BlockFill,
  BlockOutline,
  HomeDoorHouseFill,
  HomeDoorHouseOutline,
  RentKeyFill,
  RentKeyOutline,
  TagSaleSellForSaleFill,
  TagSaleSellForSaleOutline,
  type TesselIcon,
} from '@tessel/icons';
import { useTessel } from '@tessel/theme';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { useStore } from '@vd/domain/useStore';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { SelectionCard } from '../components/SelectionCard';
import { FieldFrame } from './FieldFrame';
import { type FieldProps, useField } from './useField';

/** Of each card, while it is selected and else. */
const icons: Partial<Record<string, readonly [TesselIcon, TesselIcon]>> = {
  pt_gt_residential: [HomeDoorHouseFill, HomeDoorHouseOutline],
  pt_gt_commercial: [BlockFill, BlockOutline],
  lt_rent: [RentKeyFill, RentKeyOutline],
  lt_sale: [TagSaleSellForSaleFill, TagSaleSellForSaleOutline],
};

/** The market or the listing type. Another one has other fields, so that the form begins anew. */
export const SelectionField = observer(({ element }: FieldProps) => {
  const { title, viewModel } = useField(element);
  const { searchOptions } = useStore();
  const { formatMessage } = useLocalize();
  const { subtitle = [] } = element.viewAttributes;

  const select = (card: string) => {
    if (viewModel.getSelectedValue(card)) return;
    viewModel.updateSelectedValue(true, card);
    viewModel.resetListingType();
    // Each market has places of its own.
    searchOptions.clear();
  };

  return (
    <FieldFrame title={title}>
      <View role="radiogroup" style={[styles.cards, { gap: useTessel().spacing('x3') }]}>
        {element.attributeId.map((card, index) => {
          const isSelected = viewModel.getSelectedValue(card);
          const [selected = HomeDoorHouseOutline, other = HomeDoorHouseOutline] = icons[card] ?? [];
          return (
            <SelectionCard
              key={card}
              id={card}
              icon={isSelected ? selected : other}
              label={formatMessage({ id: subtitle[index] ?? '' })}
              isSelected={isSelected}
              onPress={() => select(card)}
              style={styles.card}
            />
          );
        })}
      </View>
    </FieldFrame>
  );
});

const styles = StyleSheet.create({ cards: { flexDirection: 'row' }, card: { flex: 1 } });

import { FlashList } from '@shopify/flash-list';
import { DEFAULT_PARENT_CODE } from '@vd/kit/selection-list/options';
import { observer } from 'mobx-react-lite';
import { Keyboard } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ListItem, type ListItemProps, type MultiselectItem } from './ListItem';

/** The code of the row that stands for all others. */
export const DEFAULT_SELECT_ALL_CODE = DEFAULT_PARENT_CODE;

/** Of the buttons that callers lay over the end of the list. */
const BUTTONS_HEIGHT = 90;

export interface MultiselectListProps<Item extends MultiselectItem>
  extends Pick<ListItemProps<Item>, 'getItemDisplayName'> {
  id?: string;
  data: readonly Item[];
  selectedCodes: readonly string[];
  /** In place of `selectedCodes`, which then only tell that something has changed. */
  getIsItemSelected?: (item: Item) => boolean;
  onItemPress: (item: Item) => void;
  /** Some are selected, but not all. */
  isPartiallySelected?: boolean;
  shouldIncludeBottomInset?: boolean;
}

export const keyExtractor = ({ code, description }: MultiselectItem) => `${code}-${description}`;

export const onScrollBeginDrag = () => Keyboard.dismiss();

function MultiselectListView<Item extends MultiselectItem>({
  id = 'multi-select-list',
  data,
  selectedCodes,
  getIsItemSelected = ({ code }) => selectedCodes.includes(code),
  getItemDisplayName,
  onItemPress,
  isPartiallySelected = false,
  shouldIncludeBottomInset = true,
}: MultiselectListProps<Item>) {
  const { bottom } = useSafeAreaInsets();
  return (
    <FlashList
      data={data}
      extraData={selectedCodes.length}
      keyExtractor={keyExtractor}
      bounces={false}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      onScrollBeginDrag={onScrollBeginDrag}
      contentContainerStyle={{
        paddingBottom: shouldIncludeBottomInset ? 2 * bottom + BUTTONS_HEIGHT : 0,
      }}
      renderItem={({ item }) => {
        const isSelected = getIsItemSelected(item);
        const isAll = item.code === DEFAULT_SELECT_ALL_CODE;
        return (
          <ListItem
            id={id}
            item={item}
            isSelected={isAll && isSelected && isPartiallySelected ? 'indeterminate' : isSelected}
            getItemDisplayName={getItemDisplayName}
            onPress={onItemPress}
            divider={isAll}
          />
        );
      }}
    />
  );
}
MultiselectListView.displayName = 'MultiselectList';

/** A long list to pick several from. The selection is its caller's. */
export const MultiselectList = observer(MultiselectListView);

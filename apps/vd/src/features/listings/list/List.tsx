import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import { useStore } from '@vd/shell/hooks';
import { useTheme } from '@vd/shell/theme';
import { observer } from 'mobx-react-lite';
import { memo, type ReactNode, type RefObject, useDeferredValue, useMemo } from 'react';
import type { SharedValue } from 'react-native-reanimated';
import type { ListingItem } from '../model';
import { ListHeaderComponent } from './header/ListHeaderComponent';
import { ListCell } from './ListCell';
import { ListFooterComponent } from './ListFooterComponent';
import { ListPlaceholder } from './states/ListPlaceholder';
import { useListScroll } from './useListScroll';
import { useSeenListings } from './useSeenListings';

export type ListRef = RefObject<FlashListRef<ListingItem> | null>;

interface Props extends Pick<FlashListProps<ListingItem>, 'renderItem'> {
  data: ListingItem[];
  isRefreshing: boolean;
  /** Whether the agent sees the screen. */
  isFocused: boolean;
  /** How much of the list the bar above it covers. Nothing is drawn before that is known. */
  layout?: number | null;
  listRef: ListRef;
  /** Follows how far the list is scrolled. */
  offset: SharedValue<number>;
  onEndReached: () => void;
  onRefresh: () => void;
  renderVACard: () => ReactNode;
}

/** As many as fill a screen. */
const Placeholders = () => [1, 2, 3, 4].map((key) => <ListPlaceholder key={key} />);

const footer = <ListFooterComponent />;

const keyOf = ({ id }: ListingItem) => `${id}`;
const getItemType = ({ isAdvertising }: ListingItem) => (isAdvertising ? 'advert' : 'listing');
/** Another answer is read from its top, also when it holds the listing that the agent was looking at. */
const fromTheTop = { disabled: true };
const wholeRows = { itemVisiblePercentThreshold: 100 };

const ListView = observer(
  ({
    data,
    isRefreshing,
    layout,
    listRef,
    offset,
    onEndReached,
    onRefresh,
    renderItem,
    renderVACard,
  }: Props) => {
    const { isMultiselectMode, selected } = useStore().listings;
    const { list } = useTheme();
    const onViewableItemsChanged = useSeenListings();
    const isDrawn = layout !== undefined && layout !== null;
    const scroll = useListScroll(listRef, offset, isDrawn);

    const { type } = selected;
    const { length } = selected.value;
    const extraData = useMemo(
      () => [length, type, isMultiselectMode],
      [length, type, isMultiselectMode],
    );

    // What the agent sees of another answer comes first, the rows beneath it right after.
    const [first] = data;
    const isSettled = useDeferredValue(first) === first;

    if (!isDrawn) return null;
    return (
      <FlashList
        ref={listRef}
        data={data}
        extraData={extraData}
        renderItem={renderItem}
        keyExtractor={keyOf}
        getItemType={getItemType}
        CellRendererComponent={ListCell}
        ListHeaderComponent={<ListHeaderComponent renderVACard={renderVACard} />}
        ListEmptyComponent={Placeholders}
        ListFooterComponent={footer}
        contentContainerStyle={{ ...list.contentContainer, paddingTop: layout }}
        refreshing={isRefreshing}
        onRefresh={onRefresh}
        progressViewOffset={layout}
        maintainVisibleContentPosition={fromTheTop}
        drawDistance={isSettled ? 250 : 0}
        onEndReached={onEndReached}
        onEndReachedThreshold={0.1}
        viewabilityConfig={wholeRows}
        onViewableItemsChanged={onViewableItemsChanged}
        {...scroll}
      />
    );
  },
);

/**
 * The listings under their header. Their cards are recycled. Beneath another screen the list rests: it
 * could not measure its rows.
 */
export const List = memo(ListView, (_, { isFocused }) => !isFocused);

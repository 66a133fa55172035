import { useIsFocused } from '@react-navigation/native';
import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import { Placeholder } from '@tessel/placeholder';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { useCardStyles } from '@vd/domain/listing/header/styles';
import type { ListingItem } from '@vd/domain/listing/ManagedListing';
import { useStore } from '@vd/domain/useStore';
import { Button } from '@vd/kit/Button';
import { Loader } from '@vd/kit/Loader';
import { Text } from '@vd/kit/text/Text';
import { observer } from 'mobx-react-lite';
import { memo, type ReactNode, type RefObject, useDeferredValue, useMemo } from 'react';
import { View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { ListHeaderComponent } from './header/ListHeaderComponent';
import { ListCell } from './ListCell';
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

/** Tells at the end of the list whether there is more to come. */
const ListFooterComponent = observer(() => {
  const { listings } = useStore();
  const { footer } = useTheme().list;
  const { formatMessage } = useLocalize();
  if (listings.isFetchMore && !listings.isSearching) {
    return (
      <View style={footer}>
        <Loader />
      </View>
    );
  }
  if (!listings.fetchInfo.error) return null;
  return (
    <View style={footer}>
      <Text type={Text.types.CaptionText}>{formatMessage({ id: 'listings.more_failed' })}</Text>
      <Button
        id="listings-more-cta"
        type={Button.types.Textonly}
        title={{ name: formatMessage({ id: 'netinfo.btn.try.again' }) }}
        onPress={() => listings.fetchListing()}
      />
    </View>
  );
});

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

/** What a card shows, where it shows it. */
const parts = [
  { top: 12, left: 12, width: 104, height: 104, borderRadius: 8 },
  { top: 14, left: 128, width: '36%', height: 16 },
  { top: 42, left: 128, width: '52%', height: 16 },
  { top: 68, left: 128, width: '44%', height: 12 },
  { top: 90, left: 128, width: '30%', height: 12 },
  { top: 130, left: 12, width: '40%', height: 12 },
  { top: 176, left: '15%', width: '20%', height: 12 },
  { top: 176, left: '65%', width: '20%', height: 12 },
] as const;

/** Stands in the place of a card. It rests while its screen is not on show. */
function ListPlaceholder() {
  const { list } = useTheme();
  const { listingCard } = useCardStyles();
  return (
    <View aria-busy style={listingCard.container}>
      <Placeholder
        animation={useIsFocused() ? 'glow' : 'none'}
        height={206}
        style={list.placeholder}
      >
        {parts.map((part) => (
          <View key={`${part.top} ${part.left}`} style={[list.placeholderPart, part]} />
        ))}
      </Placeholder>
    </View>
  );
}

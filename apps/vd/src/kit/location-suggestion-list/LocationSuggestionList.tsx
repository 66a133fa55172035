import { SUGGESTION_ITEM_MIN_HEIGHT, Suggestion, type SuggestionItem } from '@vd/kit/suggestion';
import { injectViewId } from '@vd/kit/test-ids';
import { Text } from '@vd/kit/text';
import { useLocalize } from '@vd/shell/locale';
import { useTheme } from '@vd/shell/theme';
import { ScrollView, type ScrollViewProps } from 'react-native';
import { TesselSuggestion } from './TesselSuggestion';

export interface LocationSuggestion extends SuggestionItem {
  objectId: string;
}

export interface LocationSuggestionListProps<Item extends LocationSuggestion>
  extends ScrollViewProps {
  id: string;
  data: readonly Item[];
  /** What the agent has typed, which stands out in the rows. */
  value: string;
  onPressItem: (item: Item) => void;
  /** Draws each place on one line, in the look of the design system. */
  isTessel?: boolean;
  /** How many rows show at once. Half of another tells that there are more. */
  visibleRows?: number;
}

/** The places that a search has found, or that it has found none. */
export function LocationSuggestionList<Item extends LocationSuggestion>({
  id,
  data,
  value,
  onPressItem,
  isTessel = false,
  visibleRows = 6,
  ...scroll
}: LocationSuggestionListProps<Item>) {
  const { searchSuggestions } = useTheme();
  const { formatMessage } = useLocalize();
  const Row = isTessel ? TesselSuggestion : Suggestion;

  if (!data.length) {
    return (
      <Text
        id={`${id}-no-locations`}
        type={Text.types.BodyRegular3}
        style={searchSuggestions.noResultsText}
      >
        {formatMessage({ id: 'edit_listings.no_locations' })}
      </Text>
    );
  }
  return (
    <ScrollView
      {...injectViewId(id)}
      nestedScrollEnabled
      showsVerticalScrollIndicator
      keyboardShouldPersistTaps="handled"
      style={[
        searchSuggestions.scrollContainer,
        { maxHeight: (visibleRows + 0.5) * SUGGESTION_ITEM_MIN_HEIGHT },
      ]}
      contentContainerStyle={searchSuggestions.scrollContentContainer}
      {...scroll}
    >
      {data.map((item, index) => (
        <Row
          // biome-ignore lint/suspicious/noArrayIndexKey: a search may find a place twice
          key={`${item.objectId}-${index}`}
          id={`${id}-${index}`}
          value={value}
          item={item}
          isLastItem={index === data.length - 1}
          onPress={() => onPressItem(item)}
        />
      ))}
    </ScrollView>
  );
}

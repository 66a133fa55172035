import { injectViewId } from '@vd/kit/test-ids';
import { ScrollView, type ScrollViewProps } from 'react-native';
import { SUGGESTION_ITEM_MIN_HEIGHT, Suggestion, type SuggestionItem } from './Suggestion';

export interface SuggestionListProps<Item extends SuggestionItem> extends ScrollViewProps {
  id?: string;
  data: readonly Item[];
  /** What the agent has typed. */
  value: string;
  onPressItem: (item: Item) => void;
  /** How many rows show at once. Half of another tells that there are more. */
  visibleRows?: number;
}

/** Search suggestions below a field, or over what follows it. */
export const SuggestionList = <Item extends SuggestionItem>({
  id,
  data,
  value,
  onPressItem,
  visibleRows = 4,
  ...scroll
}: SuggestionListProps<Item>) => (
  <ScrollView
    {...injectViewId(id)}
    nestedScrollEnabled
    showsVerticalScrollIndicator
    keyboardShouldPersistTaps="handled"
    style={{ maxHeight: (visibleRows + 0.5) * SUGGESTION_ITEM_MIN_HEIGHT }}
    {...scroll}
  >
    {data.map((item, index) => (
      <Suggestion
        // biome-ignore lint/suspicious/noArrayIndexKey: two places may have the same name
        key={`${item.displayText}-${index}`}
        value={value}
        item={item}
        onPress={() => onPressItem(item)}
        isLastItem={index === data.length - 1}
      />
    ))}
  </ScrollView>
);

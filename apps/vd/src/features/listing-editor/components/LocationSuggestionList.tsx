/*
 * Lists the places a search has found in a scrolling box of limited height, or shows a message if
 * there are none. One flag picks the row component, and both kinds take the same props, so the
 * list treats them alike. A press on a row hands its whole item to the caller.
 */
import { BadgeSmall } from '@tessel/badge';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { CustomHighlightedText } from '@vd/kit/CustomHighlightedText';
import { injectViewId } from '@vd/kit/injectViewId';
import type { SuggestionItem } from '@vd/kit/Suggestion';
import { SUGGESTION_ITEM_MIN_HEIGHT, Suggestion, type SuggestionProps } from '@vd/kit/Suggestion';
import { Text } from '@vd/kit/text/Text';
import { Touchable } from '@vd/kit/touchable/Touchable';
import { ScrollView, type ScrollViewProps, StyleSheet, View } from 'react-native';

/**
 * The id need not be unique within a list, as the row's key adds the index to it.
 */
export interface LocationSuggestion extends SuggestionItem {
  objectId: string;
}

/**
 * Props that the list doesn't name itself go on to the `ScrollView`.
 */
export interface LocationSuggestionListProps<Item extends LocationSuggestion>
  extends ScrollViewProps {
  /**
   * Prefix of the other ids: `places` gives the rows `places-0`, `places-1` and so on, and the
   * message `places-no-locations`.
   */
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
  // Chosen once for the whole list, so the two looks never mix.
  const Row = isTessel ? TesselSuggestion : Suggestion;

  // This return stands after the hooks, which must run in the same order whether or not there are
  // results. The scroll props have no effect here.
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
  // The default of 6 rows gives a height of at most 6.5 times the minimum row height, so taller
  // rows show fewer at once. With `handled`, a press reaches a row while the keyboard is open
  // instead of only closing it. The caller's props come last and win: a `style` among them
  // replaces this one, height limit included.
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

/**
 * Shows the name, with the typed text marked, and the type as a badge. The separator lies outside
 * the `Touchable`, so it neither reacts to a press nor fades with the row, and the last row has
 * none.
 */
function TesselSuggestion({ id, value, item, onPress, isLastItem }: SuggestionProps) {
  const { searchSuggestions } = useTheme();
  return (
    <>
      <Touchable
        id={id}
        activeOpacity={0.6}
        onPress={onPress}
        style={searchSuggestions.rowContainer}
      >
        <View style={searchSuggestions.rowTitleContainer}>
          <View style={styles.name}>
            <CustomHighlightedText
              text={item.displayText}
              value={value}
              baseStyle="body/s"
              highlightedStyle="label/s"
              highlightedColor="text/error/primary"
              numberOfLines={2}
            />
          </View>
          <BadgeSmall backgroundColor="fill/neutral/primary" color="lightNeutral">
            <BadgeSmall.Text>{item.displayType}</BadgeSmall.Text>
          </BadgeSmall>
        </View>
      </Touchable>
      {!isLastItem && <View style={searchSuggestions.separatorContainer} />}
    </>
  );
}

/**
 * Lets a long name give way to the badge, since React Native doesn't shrink items by default.
 */
const styles = StyleSheet.create({ name: { flexShrink: 1 } });

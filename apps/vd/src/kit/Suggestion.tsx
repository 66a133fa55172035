import { useTheme } from '@vd/base/theme/ThemeProvider';
import { findAll } from '@vd/kit/findAll';
import type { TextProps } from '@vd/kit/text/Text';
import { Text } from '@vd/kit/text/Text';
import { Touchable } from '@vd/kit/touchable/Touchable';
import { View } from 'react-native';

/** The least height of a row, by which a list of them is sized too. */
export const SUGGESTION_ITEM_MIN_HEIGHT = 48;

export interface SuggestionItem {
  displayText: string;
  displayType: string;
  displayDescription?: string;
}

export interface SuggestionProps {
  id?: string;
  /** What the agent has typed. */
  value: string;
  item: SuggestionItem;
  onPress: () => void;
  isLastItem?: boolean;
  showDistrictInfo?: boolean;
}

/** A search suggestion, with what the agent has typed marked in it. */
export function Suggestion({
  id,
  value,
  item: { displayText, displayType, displayDescription },
  onPress,
  isLastItem,
  showDistrictInfo = true,
}: SuggestionProps) {
  const { searchSuggestions: styles } = useTheme();
  return (
    <>
      <Touchable
        id={id}
        activeOpacity={0.6}
        onPress={onPress}
        style={[styles.rowContainer, { minHeight: SUGGESTION_ITEM_MIN_HEIGHT }]}
      >
        <View style={styles.rowTitleContainer}>
          <MarkedText value={value} text={displayText} style={{ flexShrink: 1 }} />
          <Text type={Text.types.CaptionTinyBold2} style={styles.typeText}>
            {displayType}
          </Text>
        </View>
        {showDistrictInfo && !!displayDescription && (
          <MarkedText value={value} text={displayDescription} style={styles.descriptionText} />
        )}
      </Touchable>
      {!isLastItem && <View style={styles.separatorContainer} />}
    </>
  );
}

const MarkedText = ({ value, text, style }: { value: string; text: string } & TextProps) => {
  const { hightlightedText } = useTheme().searchSuggestions;
  return (
    <Text type={Text.types.BodyRegular3} numberOfLines={1} ellipsizeMode="tail" style={style}>
      {findAll({ textToHighlight: text, searchWords: [value] }).map(({ start, end, highlight }) =>
        highlight ? (
          <Text key={start} type={Text.types.BodyRegular3} style={hightlightedText}>
            {text.slice(start, end)}
          </Text>
        ) : (
          text.slice(start, end)
        ),
      )}
    </Text>
  );
};

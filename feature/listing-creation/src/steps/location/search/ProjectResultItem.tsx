import { BadgeSmall } from '@tessel/badge';
import { Spinner } from '@tessel/spinner';
import { Surface } from '@tessel/surface';
import { Text, type TextProps } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import type { FoundPlace } from '../../../data/search/ProjectRepository';
import { highlightSearchTerm } from './highlightSearchTerm';

interface Props {
  item: FoundPlace;
  searchText: string;
  onPress: (item: FoundPlace) => void;
  disabled?: boolean;
  /** Whether it was chosen, and its details are on their way. */
  isLoading?: boolean;
}

/** A project that the search has found. */
export function ProjectResultItem({ item, searchText, onPress, disabled, isLoading }: Props) {
  const { color, spacing, typography } = useTessel();
  const { fontFamily } = typography('label/m');
  const description = item.displayDescription?.en;
  return (
    <Surface.Pressable
      accessibilityRole="button"
      disabled={disabled}
      onPress={() => onPress(item)}
      style={{ padding: spacing('x4'), gap: spacing('x2') }}
    >
      <View style={[styles.line, { gap: spacing('x2') }]}>
        <HighlightedText
          text={item.displayText.en}
          searchTerm={searchText}
          typography="body/s"
          color="text/focus/primary"
          style={styles.name}
          highlightStyle={{ fontFamily }}
        />
        {isLoading && <Spinner size="small" />}
        {!isLoading && item.displayType && (
          <BadgeSmall type="secondary" color="neutral">
            <BadgeSmall.Text>{item.displayType}</BadgeSmall.Text>
          </BadgeSmall>
        )}
      </View>
      {description && (
        <HighlightedText
          text={description}
          searchTerm={searchText}
          typography="body/s"
          highlightStyle={{ fontFamily, color: color('text/focus/primary') }}
        />
      )}
    </Surface.Pressable>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center' },
  name: { flex: 1 },
});

interface HighlightedTextProps extends Pick<TextProps, 'typography' | 'style' | 'color'> {
  text: string;
  searchTerm: string;
  highlightStyle: StyleProp<TextStyle>;
  regularTextStyle?: StyleProp<TextStyle>;
}

/** A text in which what was searched for stands out. */
const HighlightedText = ({
  text,
  searchTerm,
  highlightStyle,
  regularTextStyle,
  typography = 'label/m',
  color,
  style,
}: HighlightedTextProps) => (
  <Text typography={typography} color={color} style={style}>
    {highlightSearchTerm(text, searchTerm).map((piece, index) => (
      <Text
        // biome-ignore lint/suspicious/noArrayIndexKey: a piece is known by its place only
        key={index}
        typography={typography}
        color={color}
        style={piece.highlighted ? highlightStyle : regularTextStyle}
      >
        {piece.text}
      </Text>
    ))}
  </Text>
);

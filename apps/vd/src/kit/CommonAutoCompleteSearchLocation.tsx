import { Badge } from '@tessel/badge';
import { Spinner } from '@tessel/spinner';
import { Surface } from '@tessel/surface';
import { useTessel } from '@tessel/theme';
import type { AddressSuggestion } from '@vd/kit/AddressSuggestion';
import { CustomHighlightedText } from '@vd/kit/CustomHighlightedText';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

interface Props {
  searchText: string;
  item: Pick<AddressSuggestion, 'objectId' | 'displayText' | 'displayType'> &
    Partial<Pick<AddressSuggestion, 'displayDescription'>>;
  onPress: () => void;
  /** What was pressed is on its way. */
  isLoading?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

const look = {
  prefix: true,
  baseStyle: 'body/s',
  highlightedStyle: 'label/m',
  highlightedColor: 'text/error/primary',
} as const;

/** A place that was found, in which the words searched for stand out. */
export function CommonAutoCompleteSearchLocation({
  searchText,
  item,
  onPress,
  isLoading,
  containerStyle,
}: Props) {
  const { color, spacing } = useTessel();
  return (
    <Surface.Pressable
      role="button"
      disabled={isLoading}
      onPress={onPress}
      style={[
        styles.row,
        {
          gap: spacing('x2'),
          padding: spacing('x4'),
          borderColor: color('border/active/secondary'),
        },
        containerStyle,
      ]}
    >
      <View style={styles.texts}>
        <CustomHighlightedText {...look} text={item.displayText} value={searchText} />
        {item.displayDescription !== undefined && (
          <CustomHighlightedText
            {...look}
            text={item.displayDescription}
            value={searchText}
            baseColor="text/active/secondary"
          />
        )}
      </View>
      {isLoading && <Spinner size="small" />}
      {!isLoading && !!item.displayType && (
        <Badge key={`badge-${item.objectId}`} type="secondary">
          <Badge.Text>{item.displayType}</Badge.Text>
        </Badge>
      )}
    </Surface.Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', borderBottomWidth: 1 },
  texts: { flex: 1 },
});

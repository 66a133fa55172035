import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import type { MatchType } from '@vd/domain/lead/leadCodes';
import type { Suggestion } from '@vd/domain/lead/store/leadQuery';
import { CustomHighlightedText } from '@vd/kit/CustomHighlightedText';
import { injectViewId } from '@vd/kit/injectViewId';
import { Touchable } from '@vd/kit/touchable/Touchable';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

export interface SuggestionItemProps {
  tabKey: MatchType;
  index: number;
  item: Suggestion;
  /** What the agent searches for. */
  value: string;
  onPress: () => void;
}

interface Props extends Omit<SuggestionItemProps, 'item'> {
  title: string;
  /** What else is known of it, in one line. */
  information: (string | null | undefined)[];
  children?: ReactNode;
}

/** One of the suggestions, in which the text searched for stands out. */
export function SuggestionItem(props: Props) {
  const { tabKey, index, value, title, information, onPress, children } = props;
  const { spacing } = useTessel();
  return (
    <>
      <Touchable
        onPress={onPress}
        style={[styles.line, { gap: spacing('x3'), padding: spacing('x4') }]}
        {...injectViewId(`lead-search-${tabKey}-${index}`)}
      >
        <View style={styles.texts}>
          <CustomHighlightedText
            text={title}
            value={value}
            baseStyle="body/s"
            highlightedStyle="label/m"
            highlightedColor="text/active/primary"
          />
          <Text typography="body/xs" color="text/active/secondary" numberOfLines={1}>
            {information.filter(Boolean).join(' • ')}
          </Text>
        </View>
        {children}
      </Touchable>
      <Divider style={{ marginHorizontal: spacing('x4') }} />
    </>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  texts: { flexShrink: 1 },
});

/** A line between suggestions. */
const Divider = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View
    style={[
      style,
      { borderBottomWidth: 1, borderColor: useTessel().color('border/active/secondary') },
    ]}
  />
);

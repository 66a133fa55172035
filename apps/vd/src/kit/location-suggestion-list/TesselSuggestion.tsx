import { BadgeSmall } from '@tessel/badge';
import { CustomHighlightedText } from '@vd/kit/highlighted-text';
import type { SuggestionProps } from '@vd/kit/suggestion';
import { Touchable } from '@vd/kit/touchable';
import { useTheme } from '@vd/shell/theme';
import { StyleSheet, View } from 'react-native';

export function TesselSuggestion({ id, value, item, onPress, isLastItem }: SuggestionProps) {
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

const styles = StyleSheet.create({ name: { flexShrink: 1 } });

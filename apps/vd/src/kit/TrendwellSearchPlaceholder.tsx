import { useIsFocused } from '@react-navigation/native';
import { Placeholder } from '@tessel/placeholder';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { memo } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

export interface TrendwellSearchPlaceholderProps {
  /** Covers what lies beneath. */
  isFillObjectStyle?: boolean;
  numElements?: number;
  /** Two, or three for any other number. */
  linesPerElement?: number;
}

/** The lines of a search result by their tops, and their shares of the width of the screen. */
const lines = [
  { top: 16, share: 0.3 },
  { top: 42, share: 0.7 },
  { top: 68, share: 0.4 },
];
const twoLines = { lines: lines.slice(0, 2), separator: 68, pitch: 78 };
const threeLines = { lines, separator: 110, pitch: 120 };

/** Stands where the results of a search will appear. It rests while its screen is not on show. */
export const TrendwellSearchPlaceholder = memo(
  ({
    isFillObjectStyle = true,
    numElements = 6,
    linesPerElement = 3,
  }: TrendwellSearchPlaceholderProps) => {
    const { width } = useWindowDimensions();
    const animation = useIsFocused() ? 'glow' : 'none';
    const { backgroundColor } = useTheme().leadsSearch.placeholder;
    const element = linesPerElement === 2 ? twoLines : threeLines;
    return (
      <View
        style={[styles.list, { backgroundColor }, isFillObjectStyle && StyleSheet.absoluteFill]}
      >
        {Array.from({ length: numElements }, (_, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: all are alike
          <View key={index} style={{ height: element.pitch }}>
            {element.lines.map(({ top, share }) => (
              <Placeholder
                key={top}
                animation={animation}
                width={share * width}
                height={20}
                style={[styles.line, { top }]}
              />
            ))}
            <Placeholder
              animation={animation}
              width={width - 32}
              height={1}
              style={[styles.line, { top: element.separator }]}
            />
          </View>
        ))}
      </View>
    );
  },
);
TrendwellSearchPlaceholder.displayName = 'TrendwellSearchPlaceholder';

const styles = StyleSheet.create({
  list: { overflow: 'hidden' },
  line: { position: 'absolute', left: 16 },
});

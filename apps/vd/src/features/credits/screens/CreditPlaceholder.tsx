import { Placeholder } from '@tessel/placeholder';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { useWindowDimensions, View } from 'react-native';

/** Stands for the balance and the pack while they are fetched. */
export function CreditPlaceholder() {
  const { width } = useWindowDimensions();
  const { colors } = useTheme();
  const bars = [
    { left: 0, top: 0, width: 48, height: 48 },
    { left: 0.6 * width, top: 0, width: 80, height: 30 },
    { left: 0.5 * width, top: 38, width: 120, height: 20 },
    { left: 0, top: 72, width: 150, height: 16 },
    { left: 0, top: 100, width: 0.7 * width, height: 16 },
    { left: 0, top: 136, width: 0.8 * width, height: 50 },
  ];
  return (
    <View testID="credit-placeholder" style={{ width, height: 200 }}>
      {bars.map((bar) => (
        <Placeholder
          key={`${bar.left}-${bar.top}`}
          borderRadius="medium"
          style={{ ...bar, position: 'absolute', backgroundColor: colors.placeholderForeground }}
        />
      ))}
    </View>
  );
}

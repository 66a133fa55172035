import { useTheme } from '@vd/base/theme/ThemeProvider';
import { type StyleProp, View, type ViewStyle } from 'react-native';

export interface PageIndicatorProps {
  pages: number;
  /** The page on show, from 0. */
  progress: number;
  indicatorOnStyle?: StyleProp<ViewStyle>;
  indicatorOffStyle?: StyleProp<ViewStyle>;
  indicatorsContainerStyle?: StyleProp<ViewStyle>;
}

/** A dot for every page, the one on show in colour. */
export function PageIndicator({
  pages,
  progress,
  indicatorOnStyle,
  indicatorOffStyle,
  indicatorsContainerStyle,
}: PageIndicatorProps) {
  const { indicatorsContainer, indicatorOn, indicatorOff } = useTheme().pageIndicator;
  return (
    <View style={[indicatorsContainer, indicatorsContainerStyle]}>
      {Array.from({ length: pages }, (_, index) => (
        <View
          // biome-ignore lint/suspicious/noArrayIndexKey: a page has no other identity
          key={index}
          style={
            index === progress ? [indicatorOn, indicatorOnStyle] : [indicatorOff, indicatorOffStyle]
          }
        />
      ))}
    </View>
  );
}

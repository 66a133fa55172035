import { Platform, useTheme } from '@vd/shell/theme';
import { LinearGradient } from 'expo-linear-gradient';
import type { PropsWithChildren } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

export interface BackgroundProps extends PropsWithChildren {
  /** The header floats over the gradient, and the content begins beneath it. */
  isTransparentHeader?: boolean;
  style?: StyleProp<ViewStyle>;
}

// The gradient runs at this angle through a point beside the screen, in parts of its size.
const angle = (352.17 * Math.PI) / 180;
const center = { x: -1.0354, y: 0.9642 };
const half = { x: Math.sin(angle) / Math.SQRT2, y: -Math.cos(angle) / Math.SQRT2 };
const line = {
  start: { x: center.x - half.x, y: center.y - half.y },
  end: { x: center.x + half.x, y: center.y + half.y },
};

export function Background({ isTransparentHeader, style, children }: BackgroundProps) {
  const { container, backgroundGradient } = useTheme().background;
  const { top } = useSafeAreaInsets();
  const paddingTop = top + (isTransparentHeader ? Platform.headerHeight : 0);

  return (
    <LinearGradient
      {...line}
      colors={backgroundGradient}
      style={[container, { paddingTop }, style]}
    >
      {children}
    </LinearGradient>
  );
}

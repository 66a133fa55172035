import { Platform } from '@vd/base/theme/Platform';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { gradientLine } from '@vd/kit/gradientLine';
import { LinearGradient } from 'expo-linear-gradient';
import type { PropsWithChildren } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

export interface BackgroundProps extends PropsWithChildren {
  /** The header floats over the gradient, and the content begins beneath it. */
  isTransparentHeader?: boolean;
  style?: StyleProp<ViewStyle>;
}

const line = gradientLine(352.17, { x: -1.0354, y: 0.9642 });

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

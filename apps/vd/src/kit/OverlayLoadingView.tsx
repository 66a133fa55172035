import { useTheme } from '@vd/base/theme/ThemeProvider';
import { Loader } from '@vd/kit/Loader';
import { type StyleProp, View, type ViewStyle } from 'react-native';

export interface OverlayLoadingViewProps {
  style?: StyleProp<ViewStyle>;
  loaderStyle?: StyleProp<ViewStyle>;
}

/** Covers a screen while it loads or works. The theme has the last word on its looks. */
export function OverlayLoadingView({ style, loaderStyle }: OverlayLoadingViewProps) {
  const { content, loader } = useTheme().overlayLoadingViewStyles;
  return (
    <View style={[style, content]}>
      <Loader size="large" style={[loaderStyle, loader]} />
    </View>
  );
}

import { useState } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

interface Props extends ViewProps {
  enforcedTopInset?: boolean;
  enforcedBottomInset?: boolean;
}

/** The outermost view of a page, clear of the phone's own bars where that is asked for. */
export function RootView({ enforcedTopInset, enforcedBottomInset, style, ...view }: Props) {
  const insets = useSafeAreaInsets();
  const [{ top, bottom }] = useState({
    top: enforcedTopInset ? insets.top : 0,
    bottom: enforcedBottomInset ? insets.bottom : 0,
  });
  const { paddingTop, paddingBottom } = StyleSheet.flatten(style) ?? {};
  const padding = {
    paddingTop: top + (Number(paddingTop) || 0),
    paddingBottom: bottom + (Number(paddingBottom) || 0),
  };
  return <View {...view} style={[style, padding]} />;
}

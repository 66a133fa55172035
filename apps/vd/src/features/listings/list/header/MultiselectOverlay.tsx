import { useTheme } from '@vd/base/theme/ThemeProvider';
import { useStore } from '@vd/domain/useStore';
import { observer } from 'mobx-react-lite';
import type { PropsWithChildren } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';

interface Props extends PropsWithChildren {
  /** Of the veil. */
  style?: StyleProp<ViewStyle>;
}

/** Veils a control, which takes no presses while the agent selects listings. */
export const MultiselectOverlay = observer(({ style, children }: Props) => {
  const { isMultiselectMode } = useStore().listings;
  const { veil } = useTheme().multiselect;
  return (
    <View aria-hidden={isMultiselectMode}>
      {children}
      {isMultiselectMode && (
        <Animated.View entering={FadeIn} exiting={FadeOut} style={StyleSheet.absoluteFill}>
          <View style={[veil, style]} />
        </Animated.View>
      )}
    </View>
  );
});

import { injectViewId } from '@vd/kit/test-ids';
import { useTheme } from '@vd/shell/theme';
import type { PropsWithChildren } from 'react';
import {
  Modal,
  Pressable,
  ScrollView,
  StatusBar,
  StyleSheet,
  useWindowDimensions,
} from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { type MenuLayout, placeMenu } from './placeMenu';

interface MenuBoxProps extends PropsWithChildren {
  layout: MenuLayout;
  /** 0 when it is closed, 1 when it is open. */
  progress: SharedValue<number>;
  onPressOutside: () => void;
}

/** Grows from its corner, over a screen that takes no other press. */
export function MenuBox({ layout, progress, onPressOutside, children }: MenuBoxProps) {
  const { menu } = useTheme();
  const { width, height } = useWindowDimensions();
  const usable = { width, height: height - (StatusBar.currentHeight ?? 0) };
  const { translateX, translateY, ...corner } = placeMenu(layout, usable);
  const size = layout.menu;

  const moving = useAnimatedStyle(() => ({
    opacity: progress.value,
    transform: [
      { translateX: translateX * progress.value },
      { translateY: translateY * progress.value },
    ],
  }));
  const growing = useAnimatedStyle(() => ({
    width: size.width * progress.value,
    height: size.height * progress.value,
  }));

  return (
    <Modal transparent statusBarTranslucent onRequestClose={() => undefined}>
      <Pressable accessible={false} style={StyleSheet.absoluteFill} onPress={onPressOutside} />
      <Animated.View style={[menu.menu, corner, moving]}>
        <Animated.View
          accessibilityRole="menu"
          style={[menu.content, growing]}
          {...injectViewId('menu-content-container')}
        >
          <ScrollView bounces={false}>{children}</ScrollView>
        </Animated.View>
      </Animated.View>
    </Modal>
  );
}

import { Modal } from '@platform/modal';
import { useLabels } from '@tessel/labels';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { injectViewId } from '@vd/kit/injectViewId';
import { type PropsWithChildren, useEffect, useEffectEvent } from 'react';
import { Pressable, ScrollView, StyleSheet, useWindowDimensions } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { type MenuLayout, placeMenu } from './placeMenu';

export interface MenuBoxProps extends PropsWithChildren {
  layout: MenuLayout;
  isClosing: boolean;
  onClosed: () => void;
  onPressOutside: () => void;
}

const timing = { duration: 200, easing: Easing.bezier(0.4, 0, 0.2, 1) };

/** Grows from its corner, over a screen that takes no other press. */
export function MenuBox({ layout, isClosing, onClosed, onPressOutside, children }: MenuBoxProps) {
  const { menu } = useTheme();
  const { formatMessage } = useLocalize();
  const { translateX, translateY, ...corner } = placeMenu(layout, useWindowDimensions());
  const size = layout.menu;

  const progress = useSharedValue(0);
  const endClosing = useEffectEvent(onClosed);
  useEffect(() => {
    progress.value = withTiming(isClosing ? 0 : 1, timing, (isDone) => {
      if (isDone && isClosing) scheduleOnRN(endClosing);
    });
  }, [isClosing, progress]);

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
    <Modal
      aria-label={formatMessage({ id: 'kit.more_options' })}
      transparent
      statusBarTranslucent
      onRequestClose={() => undefined}
    >
      <Pressable
        // The only way out for who hears the screen: the back button leaves the menu open.
        accessibilityRole="button"
        aria-label={useLabels().close}
        style={StyleSheet.absoluteFill}
        onPress={onPressOutside}
      />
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

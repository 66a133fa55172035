import { onBackPress } from '@platform/back-button';
import { IconDeskora } from '@vd/kit/icon-font';
import { Touchable } from '@vd/kit/touchable';
import { Icons } from '@vd/shell/constants/Icons';
import { useLocalize } from '@vd/shell/locale';
import { useTheme } from '@vd/shell/theme';
import { type PropsWithChildren, type ReactNode, useEffect, useEffectEvent } from 'react';
import {
  Pressable,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';
import { ON_START_SHOULD_SET_RESPONDER_FOR_TOOLBAR } from './ON_START_SHOULD_SET_RESPONDER_FOR_TOOLBAR';

const timing = { duration: 250, easing: Easing.out(Easing.cubic) };

export interface BottomSheetContentProps extends PropsWithChildren {
  isVisible: boolean;
  /** The agent wants to put the sheet away. */
  onHideRequest: () => void;
  /** The sheet has slid away. */
  onAnimationEnd: () => void;
  isHideIconVisible?: boolean;
  renderHeader?: () => ReactNode;
  contentContainerStyle?: StyleProp<ViewStyle>;
  /** How far the sheet slides while its height is not known. */
  estimatedContentHeight?: number;
  estimatedContainerHeight?: number;
}

export function BottomSheetContent({
  isVisible,
  onHideRequest,
  onAnimationEnd,
  isHideIconVisible = true,
  renderHeader,
  contentContainerStyle,
  estimatedContentHeight,
  estimatedContainerHeight = estimatedContentHeight,
  children,
}: BottomSheetContentProps) {
  const { bottomSheet } = useTheme();
  const { formatMessage } = useLocalize();
  const window = useWindowDimensions();
  const { top, bottom } = useSafeAreaInsets();
  const height = useSharedValue(estimatedContainerHeight ?? window.height);
  const progress = useSharedValue(0);

  const end = useEffectEvent(() => onAnimationEnd());
  useEffect(() => {
    progress.value = withTiming(isVisible ? 1 : 0, timing, (isDone) => {
      if (isDone && !isVisible) scheduleOnRN(end);
    });
  }, [isVisible, progress]);

  const hide = useEffectEvent(() => onHideRequest());
  useEffect(() => onBackPress(() => hide()), []);

  const dimming = useAnimatedStyle(() => ({ opacity: progress.value }));
  const sliding = useAnimatedStyle(() => ({
    transform: [{ translateY: (1 - progress.value) * height.value }],
  }));

  return (
    <View style={bottomSheet.place} aria-modal>
      <Animated.View style={[bottomSheet.backdrop, dimming]}>
        <Pressable accessible={false} style={StyleSheet.absoluteFill} onPress={onHideRequest} />
      </Animated.View>
      <Animated.View
        onLayout={({ nativeEvent }) => {
          height.value = nativeEvent.layout.height;
        }}
        style={[
          bottomSheet.container,
          { maxHeight: window.height - top, paddingBottom: bottom },
          sliding,
        ]}
      >
        {isHideIconVisible && (
          <View
            style={bottomSheet.toolbarContainer}
            onStartShouldSetResponder={ON_START_SHOULD_SET_RESPONDER_FOR_TOOLBAR}
          >
            <Touchable
              id="bottom-sheet-close-button"
              accessibilityLabel={formatMessage({ id: 'kit.close' })}
              hitSlop={12}
              onPress={onHideRequest}
            >
              <IconDeskora name={Icons.Close} style={bottomSheet.closeIcon} />
            </Touchable>
          </View>
        )}
        {renderHeader?.()}
        <View style={[bottomSheet.contentContainer, contentContainerStyle]}>{children}</View>
      </Animated.View>
    </View>
  );
}

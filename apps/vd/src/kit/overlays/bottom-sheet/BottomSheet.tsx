import { Gateway } from '@core/sheets/Gateway';
import { onBackPress } from '@platform/back-button';
import { withStaticProperties } from '@tessel/theme';
import { Icons } from '@vd/base/constants/Icons';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { IconDeskora } from '@vd/kit/icon-font/IconDeskora';
import { Touchable } from '@vd/kit/touchable/Touchable';
import { type PropsWithChildren, type ReactNode, useEffect, useEffectEvent, useState } from 'react';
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
import { Destination } from './Destination';
import { ON_START_SHOULD_SET_RESPONDER_FOR_TOOLBAR } from './ON_START_SHOULD_SET_RESPONDER_FOR_TOOLBAR';

interface Props extends Partial<BottomSheetContentProps> {
  destination?: Destination;
}

function Sheet({
  destination = Destination.Home,
  isVisible = false,
  onHideRequest,
  onAnimationEnd,
  ...content
}: Props) {
  const [wasVisible, setWasVisible] = useState(false);
  const [isShown, setShown] = useState(false);
  const [isHiding, setHiding] = useState(false);

  const turn = (isOn: boolean) => {
    if (isShown) setHiding(!isOn);
    setShown(isOn);
  };
  if (isVisible !== wasVisible) {
    setWasVisible(isVisible);
    turn(isVisible);
  }

  if (!isShown && !isHiding) return null;
  return (
    <Gateway into={destination} isModal={isShown}>
      <BottomSheetContent
        {...content}
        isVisible={isShown}
        onHideRequest={() => {
          onHideRequest?.();
          turn(false);
        }}
        onAnimationEnd={() => {
          setHiding(false);
          onAnimationEnd?.();
        }}
      />
    </Gateway>
  );
}
Sheet.displayName = 'BottomSheet';

/** A sheet over the whole screen, opened from anywhere within it. It stays until it has slid away. */
export const BottomSheet = withStaticProperties(Sheet, { destination: Destination });

const timing = { duration: 250, easing: Easing.out(Easing.cubic) };

interface BottomSheetContentProps extends PropsWithChildren {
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

function BottomSheetContent({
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
    <View style={bottomSheet.place}>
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

import { Button } from '@tessel/button';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { Text } from '@vd/kit/text/Text';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import Animated, {
  SlideInRight,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SwipeAction } from '../entry/SwipeAction';
import { useNotificationStyles } from '../styles';
import { BottomSheet } from './BottomSheet';

interface Props {
  isVisible: boolean;
  /** Whether the agent has read it to the end. */
  onClose: (isFinished: boolean) => void;
}

/** Teaches the two swipes. */
export function GestureOnboardingBottomSheet({ isVisible, onClose }: Props) {
  const { notificationCenterBottomSheet } = useNotificationStyles();
  const { formatMessage } = useLocalize();
  const { bottom } = useSafeAreaInsets();
  const [isLastPage, setLastPage] = useState(false);
  const page = isLastPage ? 'delete' : 'read';

  return (
    <BottomSheet
      isOpen={isVisible}
      onClose={() => onClose(false)}
      style={{ height: 380, paddingBottom: bottom + 16 }}
    >
      <Animated.View
        key={page}
        entering={isLastPage ? SlideInRight : undefined}
        style={notificationCenterBottomSheet.page}
      >
        <Text style={notificationCenterBottomSheet.title}>
          {formatMessage({ id: `notifications.guide.${page}` })}
        </Text>
        <SwipePicture isDelete={isLastPage} />
      </Animated.View>
      <Button
        testID={isLastPage ? 'done-button' : 'next-button'}
        onPress={() => (isLastPage ? onClose(true) : setLastPage(true))}
      >
        <Button.Text>
          {formatMessage({ id: isLastPage ? 'common.done' : 'common.next' })}
        </Button.Text>
      </Button>
    </BottomSheet>
  );
}

/** Shows, again and again, how an entry is swiped. */
function SwipePicture({ isDelete }: { isDelete: boolean }) {
  const { colors } = useTheme();
  const { notificationCenterBottomSheet } = useNotificationStyles();
  const { formatMessage } = useLocalize();
  const dragX = useSharedValue(0);
  useEffect(() => {
    const swipe = withTiming(isDelete ? -100 : 100, { duration: 900 });
    dragX.value = withRepeat(withDelay(500, swipe), -1, true);
  }, [dragX, isDelete]);
  const drag = useAnimatedStyle(() => ({ transform: [{ translateX: dragX.value }] }));

  return (
    <View
      style={[
        notificationCenterBottomSheet.picture,
        { justifyContent: isDelete ? 'flex-end' : 'flex-start' },
      ]}
    >
      <SwipeAction
        isDelete={isDelete}
        label={formatMessage({ id: `notifications.swipe.${isDelete ? 'delete' : 'read'}` })}
        color={isDelete ? colors.negative : colors.positive}
        dragX={dragX}
      />
      <Animated.View style={[notificationCenterBottomSheet.pictureEntry, drag]}>
        <View style={notificationCenterBottomSheet.pictureIcon} />
        <View style={notificationCenterBottomSheet.pictureTexts}>
          <View style={notificationCenterBottomSheet.pictureLine} />
          <View style={[notificationCenterBottomSheet.pictureLine, { width: '60%' }]} />
        </View>
      </Animated.View>
    </View>
  );
}

import { useLocalize } from '@vd/shell/locale';
import { useTheme } from '@vd/shell/theme';
import { useEffect } from 'react';
import { View } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { SwipeAction } from '../entry/SwipeAction';
import { useNotificationStyles } from '../styles';

/** Shows, again and again, how an entry is swiped. */
export function SwipePicture({ isDelete }: { isDelete: boolean }) {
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

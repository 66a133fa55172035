import { Icon } from '@tessel/icon';
import {
  AnnotationBubbleCheckOutline,
  DeleteRemoveGarbageWasteTrashCanOutline,
} from '@tessel/icons';
import { Text } from '@vd/kit/text/Text';
import { View } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
} from 'react-native-reanimated';
import { useNotificationStyles } from '../styles';

/** How far an entry is dragged until its action is in place, in points. */
const reach = 100;

interface Props {
  label: string;
  /** Of the panel. */
  color: string;
  isDelete?: boolean;
  /** How far the entry was dragged: to the left when negative. */
  dragX: SharedValue<number>;
}

/** Lies beneath an entry, and slides in with the finger. */
export function SwipeAction({ label, color, isDelete = false, dragX }: Props) {
  const { notificationCenterContent } = useNotificationStyles();
  const side = isDelete ? 1 : -1;
  const slide = useAnimatedStyle(() => {
    const dragged = interpolate(-side * dragX.value, [0, reach], [1, 0], Extrapolation.CLAMP);
    return { transform: [{ translateX: side * reach * dragged }] };
  });
  return (
    // "More options" has the same for who hears the list.
    <View aria-hidden style={[notificationCenterContent.swipePanel, { backgroundColor: color }]}>
      <Animated.View style={[notificationCenterContent.swipeAction, slide]}>
        <Icon
          icon={isDelete ? DeleteRemoveGarbageWasteTrashCanOutline : AnnotationBubbleCheckOutline}
          color="icon/active/tertiary"
        />
        <Text style={notificationCenterContent.swipeText}>{label}</Text>
      </Animated.View>
    </View>
  );
}

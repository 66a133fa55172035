import { Button } from '@tessel/button';
import { Text } from '@vd/kit/text';
import { useLocalize } from '@vd/shell/locale';
import { useState } from 'react';
import Animated, { SlideInRight } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useNotificationStyles } from '../styles';
import { BottomSheet } from './BottomSheet';
import { SwipePicture } from './SwipePicture';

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

import { BottomModalWrapper } from '@core/sheets';
import type { PropsWithChildren } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { useNotificationStyles } from '../styles';

interface Props {
  isOpen: boolean;
  onClose: () => void;
  style?: StyleProp<ViewStyle>;
}

/** A sheet of the notification centre, closed by its handle, the backdrop or the back button. */
export function BottomSheet({ isOpen, onClose, style, children }: PropsWithChildren<Props>) {
  const { notificationCenterBottomSheet } = useNotificationStyles();
  const drag = Gesture.Pan()
    .runOnJS(true)
    .onEnd(({ translationY }) => {
      if (translationY > 5) onClose();
    });
  return (
    <BottomModalWrapper
      isVisible={isOpen}
      enableContentPanningGesture={false}
      // It also tells of a sheet that its owner has closed.
      onDismiss={() => isOpen && onClose()}
      contentStyle={[notificationCenterBottomSheet.container, style]}
    >
      <GestureDetector gesture={drag}>
        <View testID="notification-sheet-handle" style={notificationCenterBottomSheet.handleArea}>
          <View style={notificationCenterBottomSheet.handle} />
        </View>
      </GestureDetector>
      {children}
    </BottomModalWrapper>
  );
}

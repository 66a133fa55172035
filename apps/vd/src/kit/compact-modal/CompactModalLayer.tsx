import { onBackPress } from '@platform/back-button';
import { Modal } from '@tessel/modal';
import { useTessel } from '@tessel/theme';
import { injectViewId } from '@vd/kit/test-ids';
import { useKeyboardHeight } from '@vd/shell/hooks/useKeyboardHeight';
import { Colors } from '@vd/shell/theme';
import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { Platform, Pressable, StyleSheet, View } from 'react-native';
import Animated, { FadeIn, FadeOut, SlideInDown, SlideOutDown } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

const DURATION = 300;

export interface CompactModalLayerProps {
  headline?: ReactNode;
  /** The cross, or the back button of the phone. */
  onClose?: () => void;
  onBackdropPress?: () => void;
  dataAutomationId?: string;
  children?: ReactNode;
}

export function CompactModalLayer({
  headline,
  onClose,
  onBackdropPress,
  dataAutomationId,
  children,
}: CompactModalLayerProps) {
  const { spacing } = useTessel();
  const { top, bottom } = useSafeAreaInsets();
  const keyboardHeight = useKeyboardHeight();
  const isCentered = Platform.OS === 'android' && keyboardHeight > 0;

  const close = useEffectEvent(() => onClose?.());
  useEffect(() => onBackPress(() => close()), []);

  return (
    <View style={StyleSheet.absoluteFill} {...injectViewId(dataAutomationId)}>
      <Animated.View
        entering={FadeIn.duration(DURATION)}
        exiting={FadeOut.duration(DURATION)}
        style={[StyleSheet.absoluteFill, styles.backdrop]}
      >
        <Pressable
          accessible={false}
          onPress={onBackdropPress}
          style={StyleSheet.absoluteFill}
          {...injectViewId(dataAutomationId && `${dataAutomationId}-backdrop`)}
        />
      </Animated.View>
      <View
        style={[
          styles.place,
          isCentered && styles.centered,
          {
            padding: spacing('x3'),
            paddingTop: top + spacing('x3'),
            paddingBottom: bottom + keyboardHeight + spacing('x3'),
          },
        ]}
      >
        <Animated.View
          entering={SlideInDown.duration(DURATION)}
          exiting={SlideOutDown.duration(DURATION)}
          style={styles.card}
        >
          <Modal useModal={false}>
            <Modal.Header>
              <Modal.Header.Title>{headline}</Modal.Header.Title>
              <Modal.Header.Button onPress={onClose} />
            </Modal.Header>
            {children}
          </Modal>
        </Animated.View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  backdrop: { backgroundColor: `${Colors.black}99` },
  place: { flex: 1, justifyContent: 'flex-end', pointerEvents: 'box-none' },
  centered: { justifyContent: 'center' },
  card: { flexShrink: 1 },
});

import { Animation, type AnimationHandle } from '@platform/animation';
import { Feedback } from '@vd/shell/animations/Feedback';
import type { Ref } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

/** Celebrates a purchase when its owner plays it. What lies beneath can still be touched. */
export function ConfettiOverlay({ ref }: { ref?: Ref<AnimationHandle> }) {
  const { width } = useWindowDimensions();
  return (
    <View style={styles.overlay}>
      <Animation
        ref={ref}
        source={Feedback}
        autoPlay={false}
        loop={false}
        style={{ width: Math.min(width, 450), height: 250 }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  overlay: {
    ...StyleSheet.absoluteFill,
    bottom: 250,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});

/*
 * Shows a question with two thumbs, and plays an animation over them for a positive answer. An
 * answer is kept in local state, which sets the icons and locks the other thumb, and is passed on
 * to the caller in the same step. The animation lies in an overlay placed by the measured height
 * of the whole block; the overlay takes no touches, so the thumbs under it can still be pressed.
 */
import { Animation, type AnimationHandle } from '@platform/animation';
import { Surface } from '@tessel/surface';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { Feedback } from '@vd/base/animations/Feedback';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { UpsellFeedback } from '@vd/domain/listing/products/upsellConstants';
import { ThumbsDown } from '@vd/kit/artwork/feedback/ThumbsDown';
import { ThumbsDownActive } from '@vd/kit/artwork/feedback/ThumbsDownActive';
import { ThumbsUp } from '@vd/kit/artwork/feedback/ThumbsUp';
import { ThumbsUpActive } from '@vd/kit/artwork/feedback/ThumbsUpActive';
import { injectViewId } from '@vd/kit/injectViewId';
import { Touchable } from '@vd/kit/touchable/Touchable';
import { type ComponentType, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

interface UpsellFeedbackCmpProps {
  id?: string;
  initialStatus: UpsellFeedback;
  handelFeedbackStatus: (status: UpsellFeedback) => void;
}

const { Negative, Positive } = UpsellFeedback;
const animationSize = 200;

/** Asks whether the offer was of use. The first answer holds. */
export function UpsellFeedbackCmp({
  id,
  initialStatus,
  handelFeedbackStatus,
}: UpsellFeedbackCmpProps) {
  const { spacing } = useTessel();
  const { formatMessage } = useLocalize();
  // initialStatus counts only on the first render; a later change of the prop does not move the
  // thumbs.
  const [status, setStatus] = useState(initialStatus);
  // Stays 0 until the first layout. The overlay is absolutely placed, so moving it does not feed
  // back into this measurement.
  const [height, setHeight] = useState(0);
  const confetti = useRef<AnimationHandle>(null);
  const gap = spacing('x4');

  const answer = (given: UpsellFeedback) => {
    setStatus(given);
    handelFeedbackStatus(given);
  };
  // Once there is an answer only the opposite thumb is disabled; the chosen one still takes a
  // press, which reports the same status again. With None both are open.
  const thumb = (given: UpsellFeedback, name: string, Icon: ComponentType) => (
    <Touchable
      {...injectViewId(id && `${id}-thumbs-${name}`)}
      accessibilityLabel={formatMessage({ id: `upsell.summary.feedback.${name}` })}
      accessibilityState={{ selected: status === given }}
      disabled={status !== given && status !== UpsellFeedback.None}
      onPress={() => {
        // The ref is null until the animation has mounted; a press then skips the animation but
        // still counts as an answer.
        if (given === Positive) confetti.current?.play(10, 45);
        answer(given);
      }}
      style={styles.thumb}
    >
      <Icon />
    </Touchable>
  );

  return (
    <View
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      style={{ gap, paddingHorizontal: gap }}
    >
      <Surface backgroundColor="border/active/secondary" style={styles.divider} />
      <View style={styles.line}>
        <Text typography="body/s" style={styles.label}>
          {formatMessage({ id: 'upsell.summary.feedback.label' })}
        </Text>
        <View style={[styles.thumbs, { gap }]}>
          {thumb(Positive, 'up', status === Positive ? ThumbsUpActive : ThumbsUp)}
          {thumb(Negative, 'down', status === Negative ? ThumbsDownActive : ThumbsDown)}
        </View>
      </View>
      <View style={[styles.overlay, { top: -height / 2 }]}>
        <Animation
          ref={confetti}
          source={Feedback}
          autoPlay={false}
          loop={false}
          style={styles.animation}
        />
      </View>
    </View>
  );
}

/**
 * The overlay starts half a height above the block: at a height of 100 its top is -50 and its
 * middle lies at 25, where the 200 high animation is centred.
 */
const styles = StyleSheet.create({
  divider: { height: 1 },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  label: { flexShrink: 1 },
  thumbs: { flexDirection: 'row' },
  thumb: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 44,
    height: 44,
    borderRadius: 22,
  },
  overlay: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    alignItems: 'flex-end',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  animation: { width: animationSize, height: animationSize },
});

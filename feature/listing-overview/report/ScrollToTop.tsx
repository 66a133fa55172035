/*
 * Floats a round button over the bottom right corner of its parent and hands a press to onPress;
 * the scrolling itself is left to the caller.
 */
import { RoundButton } from '@tessel/button';
import { Icon } from '@tessel/icon';
import { AlignTop2ArrowOutline } from '@tessel/icons';
import { useTessel } from '@tessel/theme';
import Animated, { FadeIn } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useLocalize } from '../useLocalize';

/** Above the shelf with the export. */
const ABOVE_EDGE = 50;

/** Brings a long list back to its beginning. */
export function ScrollToTop({ onPress }: { onPress: () => void }) {
  const { spacing } = useTessel();
  // The inset is added to the fixed distance: with a bottom inset of 34 the button sits at 34 + 50
  // = 84, without one at 50.
  const { bottom } = useSafeAreaInsets();
  const { formatMessage } = useLocalize();
  return (
    <Animated.View
      entering={FadeIn.duration(200)}
      style={{ position: 'absolute', right: spacing('x4'), bottom: bottom + ABOVE_EDGE }}
    >
      <RoundButton aria-label={formatMessage({ id: 'scroll_to_top' })} onPress={onPress}>
        <Icon icon={AlignTop2ArrowOutline} />
      </RoundButton>
    </Animated.View>
  );
}

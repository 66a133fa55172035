import { useCollapsibleHeader } from '@vd/kit/collapsible-header/useCollapsibleHeader';
import { useAnimatedStyle, useDerivedValue, useSharedValue } from 'react-native-reanimated';

/** The header of the leads among those of the main tabs. */
export const LEADS_HEADER = 3;

/** At least so high. */
export const HEADER_HEIGHT = 88;

/** Lets the header leave with the leads on the way down, and come back on the way up. */
export function useCollapsingHeader() {
  const collapsible = useCollapsibleHeader();
  const shown = collapsible.animation(LEADS_HEADER);
  /** How far the leads are scrolled. */
  const offset = useSharedValue(0);

  // It never goes further than the leads, so that no gap opens above the first one.
  const hidden = useDerivedValue(() =>
    Math.min((1 - shown.value) * HEADER_HEIGHT, Math.max(0, offset.value)),
  );
  const place = useAnimatedStyle(() => ({ transform: [{ translateY: -hidden.value }] }));

  return { collapsible, offset, place };
}

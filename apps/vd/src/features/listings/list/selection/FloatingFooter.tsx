import type { IconName } from '@vd/base/constants/Icons';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { FLOATING_FOOTER_MOVE_DISTANCE } from '@vd/domain/listing/listingCardConstants';
import { tabsTransition } from '@vd/kit/collapsible-header/HeaderSlot';
import { useCollapsibleHeader } from '@vd/kit/collapsible-header/useCollapsibleHeader';
import { IconDeskora } from '@vd/kit/icon-font/IconDeskora';
import { injectViewId } from '@vd/kit/injectViewId';
import { Text } from '@vd/kit/text/Text';
import { Touchable } from '@vd/kit/touchable/Touchable';
import { useEffect, useState } from 'react';
import Animated, {
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';

interface Props {
  id?: string;
  /** The titles tell the buttons apart. */
  data: readonly { title: string; icon: IconName; onPress: () => void }[];
  isVisible: boolean;
}

/** Actions that rise into the screen while there is something to act on. */
export function FloatingFooter({ id, data, isVisible }: Props) {
  const { floatingFooter, multiselect } = useTheme();
  const { headerHeight, labelHeight } = useCollapsibleHeader();
  const { bottom } = useSafeAreaInsets();
  const distance = headerHeight + labelHeight - bottom + FLOATING_FOOTER_MOVE_DISTANCE;
  const progress = useSharedValue(0);
  const [isDrawn, setDrawn] = useState(false);
  if (isVisible && !isDrawn) setDrawn(true);

  useEffect(() => {
    progress.value = withTiming(isVisible ? 1 : 0, tabsTransition, (isDone) => {
      'worklet';
      if (isDone && !isVisible) scheduleOnRN(setDrawn, false);
    });
  }, [isVisible, progress]);

  const place = useAnimatedStyle(() => ({
    transform: [{ translateY: interpolate(progress.value, [0, 1], [distance, -distance]) }],
  }));

  if (!isDrawn) return null;
  const idOf = (part: string) => id && `${id}-floating-footer-${part}`;
  return (
    <Animated.View
      {...injectViewId(idOf('container'))}
      // Laid out so much lower than it is shown.
      style={[
        floatingFooter.container,
        multiselect.footer,
        { bottom: -distance, paddingBottom: 12 + bottom },
        place,
      ]}
    >
      {data.map(({ title, icon, onPress }, index) => (
        <Touchable
          key={title}
          id={idOf(`${title}-cta`)}
          accessibilityRole="button"
          accessibilityLabel={title}
          disabled={!isVisible}
          onPress={onPress}
          style={[
            multiselect.footerButton,
            index === 0 && multiselect.firstFooterButton,
            index === data.length - 1 && multiselect.lastFooterButton,
          ]}
        >
          <IconDeskora name={icon} style={multiselect.footerIcon} />
          <Text id={idOf(`${title}-text`)} type={Text.types.BodyBold1}>
            {title}
          </Text>
        </Touchable>
      ))}
    </Animated.View>
  );
}

import type { IconName } from '@vd/base/constants/Icons';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { IconDeskora } from '@vd/kit/icon-font/IconDeskora';
import { Text } from '@vd/kit/text/Text';
import { Touchable } from '@vd/kit/touchable/Touchable';
import { memo, type PropsWithChildren, useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';

export interface AccordionViewProps extends PropsWithChildren {
  title?: string;
  icon?: IconName;
  /** Opens and closes the body whenever it changes. */
  isExpanded?: boolean;
  onPress?: () => void;
  id?: string;
  titleContainerStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  iconStyle?: StyleProp<TextStyle>;
  bodyContainerStyle?: StyleProp<ViewStyle>;
  bodyBackgroundStyle?: StyleProp<ViewStyle>;
}

const opening = { duration: 300, easing: Easing.bezier(0.4, 0, 0.2, 1) };

/** Keeps screen readers and the keyboard out of a closed body. */
const closed = { 'aria-hidden': true, inert: true };

/** A title under which a body opens and closes. */
export const AccordionView = memo(
  ({
    title = 'Title',
    icon = IconDeskora.icons.ChevronDown,
    isExpanded = false,
    onPress,
    id,
    titleContainerStyle,
    titleStyle,
    iconStyle,
    bodyContainerStyle,
    bodyBackgroundStyle,
    children,
  }: AccordionViewProps) => {
    const { accordionView } = useTheme();
    const [isOpen, setOpen] = useState(isExpanded);
    const [wanted, setWanted] = useState(isExpanded);
    if (wanted !== isExpanded) {
      setWanted(isExpanded);
      setOpen(isExpanded);
    }

    const bodyHeight = useSharedValue(0);
    const progress = useSharedValue(0);
    useEffect(() => {
      progress.value = withTiming(isOpen ? 1 : 0, opening);
    }, [isOpen, progress]);
    const unfolded = useAnimatedStyle(() => ({ height: progress.value * bodyHeight.value }));
    const turned = useAnimatedStyle(() => ({
      transform: [{ rotate: `${progress.value * Math.PI}rad` }],
    }));

    return (
      <View>
        <Touchable
          id={id}
          aria-expanded={isOpen}
          onPress={() => {
            setOpen(!isOpen);
            onPress?.();
          }}
          style={[accordionView.titleContainer, titleContainerStyle]}
        >
          <Text style={[accordionView.title, styles.title, titleStyle]}>{title}</Text>
          <Animated.View style={turned}>
            <IconDeskora name={icon} style={[accordionView.icon, iconStyle]} />
          </Animated.View>
        </Touchable>
        <Animated.View style={[accordionView.bodyBackground, bodyContainerStyle, unfolded]}>
          <View
            {...(isOpen ? undefined : closed)}
            onLayout={({ nativeEvent }) => {
              bodyHeight.value = nativeEvent.layout.height;
            }}
            style={[accordionView.bodyContainer, styles.body, bodyBackgroundStyle]}
          >
            {children}
          </View>
        </Animated.View>
      </View>
    );
  },
);
AccordionView.displayName = 'AccordionView';

const styles = StyleSheet.create({
  title: { flexShrink: 1 },
  // Out of the flow, so that it keeps its height in a closed box.
  body: { position: 'absolute', width: '100%' },
});

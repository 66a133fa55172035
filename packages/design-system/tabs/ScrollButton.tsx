/*
 * Renders an icon button that is hidden from assistive technology and skipped by the Tab key. Both
 * settings follow the spread, so passed props cannot undo them.
 */
import { Icon } from '@tessel/icon';
import type { TesselIcon } from '@tessel/icons';
import type { ComponentProps } from 'react';
import { Pressable } from 'react-native';
import Animated from 'react-native-reanimated';

/**
 * Wrapped so that style can also take animated values.
 */
const AnimatedPressable = Animated.createAnimatedComponent(Pressable);

type ScrollButtonProps = Pick<
  ComponentProps<typeof AnimatedPressable>,
  'onPress' | 'style' | 'testID'
> & { icon: TesselIcon };

/** For fingers and mice: keyboards and screen readers scroll by reaching a tab. */
export const ScrollButton = ({ icon, ...pressable }: ScrollButtonProps) => (
  <AnimatedPressable {...pressable} aria-hidden tabIndex={-1}>
    <Icon icon={icon} color="icon/active/secondary" />
  </AnimatedPressable>
);

/*
 * Draws the pressable row that heads an accordion: the caller's content on the left, a turning
 * chevron on the right. The row, the chevron and the title each read the accordion's state from
 * context, so none of them needs it as a prop, and each throws when rendered outside an accordion.
 * Pressing does nothing by itself; the `onPress` comes in with the other props, for instance from
 * the group that clones this element.
 */
import { Icon } from '@tessel/icon';
import { ChevronDownSmallOutline } from '@tessel/icons';
import { type InteractionState, Surface, type SurfacePressableProps } from '@tessel/surface';
import { Text, type TextProps } from '@tessel/text';
import { shrinking } from '@tessel/text/shrinking';
import { type ColorToken, useTessel, withStaticProperties } from '@tessel/theme';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { useAccordion } from './AccordionProvider';
import { AnimateDuration } from './AnimateDuration';

export type AccordionHeaderProps = Omit<SurfacePressableProps, 'children' | 'style'> & {
  /** Of the title area, beside the chevron. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/**
 * Undefined means no background of its own until the pointer is over the row.
 */
const surfaceColor = ({ hovered }: InteractionState): ColorToken | undefined =>
  hovered ? 'fill/hover/secondary' : undefined;

const textColor = (disabled?: boolean): ColorToken | undefined =>
  disabled ? 'text/inactive/primary' : undefined;

function AccordionHeaderRoot({
  style,
  children,
  testID = 'tessel-accordion-header',
  ...pressable
}: AccordionHeaderProps) {
  const { expanded, disabled } = useAccordion();
  const { spacing } = useTessel();
  const padding = {
    paddingHorizontal: spacing('x4'),
    paddingVertical: spacing('x3'),
    gap: spacing('x2'),
  };

  // The order of props sets who wins: role and `aria-expanded` stand before the spread and can be
  // replaced by the caller, while `disabled` and the colours stand after it, so the accordion's
  // own state decides whether the row can be pressed.
  return (
    <Surface.Pressable
      accessibilityRole="button"
      aria-expanded={expanded}
      {...pressable}
      testID={testID}
      disabled={disabled}
      backgroundColor={surfaceColor}
      foregroundColor={undefined}
      hitSlop={10}
      style={[styles.header, padding]}
    >
      <View style={[styles.title, style]}>{children}</View>
      <Chevron />
    </Surface.Pressable>
  );
}
// The group recognises headers by this name, so it does more than label the component in developer
// tools.
AccordionHeaderRoot.displayName = 'Accordion.Header';

function Chevron() {
  const { expanded, disabled } = useAccordion();
  // Turns half a circle over 250 ms in both directions, also on closing, when the panel itself
  // takes 200 ms.
  const turned = useAnimatedStyle(() => ({
    transform: [
      { rotate: withTiming(expanded ? '-180deg' : '0deg', { duration: AnimateDuration.Enter }) },
    ],
  }));
  return (
    <Animated.View style={turned}>
      <Icon
        icon={ChevronDownSmallOutline}
        color={disabled ? 'icon/inactive/primary' : 'icon/active/primary'}
      />
    </Animated.View>
  );
}

function AccordionHeaderTitle({ style, ...text }: TextProps) {
  const { bold, disabled } = useAccordion();
  // Typography, colour and test id can be overridden through the props, whereas `style` is merged
  // after `shrinking` and so adds to it unless it sets the same keys.
  return (
    <Text
      typography={bold ? 'label/m' : 'body/s'}
      color={textColor(disabled)}
      testID="tessel-accordion-header-title"
      {...text}
      style={[shrinking, style]}
    />
  );
}
AccordionHeaderTitle.displayName = 'Accordion.Header.Title';

export const AccordionHeader = withStaticProperties(AccordionHeaderRoot, {
  Title: AccordionHeaderTitle,
});

const styles = StyleSheet.create({
  header: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
  title: { flex: 1, flexDirection: 'row', alignItems: 'center' },
});

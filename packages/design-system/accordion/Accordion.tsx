/*
 * Draws the outer view of a section and hands its state to the header, the panel and the divider
 * through a provider. It keeps no state itself: `expanded` comes in as a prop, and a change of it
 * reaches the parts by way of `useAccordion`.
 */
import { Divider } from '@tessel/divider';
import { useTessel, withStaticProperties } from '@tessel/theme';
import { View, type ViewProps } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { AccordionHeader } from './AccordionHeader';
import { AccordionPanel } from './AccordionPanel';
import { AccordionProvider, type AccordionState, useAccordion } from './AccordionProvider';
import { AnimateDuration } from './AnimateDuration';

export type AccordionProps = ViewProps &
  Partial<AccordionState> & {
    /**
     * Has no effect on a box, which is set apart by its border.
     */
    hasDivider?: boolean;
    /** What an `AccordionGroup` knows it by. */
    value?: string;
  };

function AccordionComponent({
  expanded = false,
  disabled,
  bold,
  hasDivider,
  variant = 'accordion',
  value: _,
  style,
  children,
  testID = 'tessel-accordion',
  ...view
}: AccordionProps) {
  const { accordionBorderRadius, borderRadius, color } = useTessel();
  const isBox = variant === 'box-accordion';
  // False for the plain variant, which a style array skips. The clipping keeps content inside the
  // rounded corners.
  const box = isBox && {
    borderWidth: 1,
    borderColor: color('border/active/secondary'),
    borderRadius: borderRadius(accordionBorderRadius()),
    overflow: 'hidden' as const,
  };

  // The caller's style comes last and so wins over the box. The divider sits inside the provider
  // because it reads the state from there.
  return (
    <View {...view} testID={testID} style={[box, style]}>
      <AccordionProvider value={{ expanded, disabled, bold, variant }}>
        {children}
        {hasDivider && !isBox && <AccordionDivider />}
      </AccordionProvider>
    </View>
  );
}
AccordionComponent.displayName = 'Accordion';

/** Stands closer to the panel while there is one to see. */
function AccordionDivider() {
  const { expanded, disabled } = useAccordion();
  const { color, spacing } = useTessel();
  // The full x2 when closed, 0 when open.
  const paddingTop = spacing('x2') * (expanded ? 0 : 1);
  const duration = expanded ? AnimateDuration.Enter : AnimateDuration.Exit;
  // `withTiming` makes the padding glide to its new value when `expanded` changes, where a plain
  // number would jump.
  const spaced = useAnimatedStyle(() => ({ paddingTop: withTiming(paddingTop, { duration }) }));
  const backgroundColor = color(disabled ? 'border/inactive/primary' : 'border/active/quinary');

  return (
    <Animated.View style={spaced}>
      <Divider style={{ backgroundColor }} />
    </Animated.View>
  );
}

/** A section that opens below its header. The caller holds whether it is open, or a group does. */
export const Accordion = withStaticProperties(AccordionComponent, {
  Header: AccordionHeader,
  Panel: AccordionPanel,
});

/*
 * Shows the content of an accordion in a clipping box whose height is animated between 0 and the
 * height of the content. The inner view reports its height through `onLayout` into a shared value;
 * a derived value turns that and `expanded` into the height of the outer box. Content stays
 * mounted while closed, so its height is known before the first opening.
 */
import { Text, type TextProps } from '@tessel/text';
import { useTessel, withStaticProperties } from '@tessel/theme';
import { type LayoutChangeEvent, StyleSheet, View, type ViewProps } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { useAccordion } from './AccordionProvider';
import { AnimateDuration } from './AnimateDuration';

/** Keeps screen readers and the keyboard (`inert`, in the browser) out of a closed panel. */
const closed = { 'aria-hidden': true, inert: true };

function AccordionPanelRoot({
  style,
  children,
  onLayout,
  testID = 'tessel-accordion-panel',
  ...view
}: ViewProps) {
  const { expanded } = useAccordion();
  const { spacing } = useTessel();
  const contentHeight = useSharedValue(0);
  const isFirstLayout = useSharedValue(true);
  const duration = expanded ? AnimateDuration.Enter : AnimateDuration.Exit;

  // With content 120 high, an open panel goes from 0 to 120 in one step on its first measurement;
  // closing then runs to 0 in 200 ms and reopening to 120 in 250 ms. A height of 0 does not use up
  // the first layout, so content that is empty at first also appears at once.
  const height = useDerivedValue(() => {
    const target = contentHeight.value * (expanded ? 1 : 0);
    if (!isFirstLayout.value) return withTiming(target, { duration });
    // A panel that is open from the start does not open before the agent's eyes.
    if (contentHeight.value) isFirstLayout.value = false;
    return target;
  });
  const clipped = useAnimatedStyle(() => ({ height: height.value }));

  // Stores the height before passing the event on, so a caller's `onLayout` adds to the measuring
  // instead of replacing it.
  const measure = (event: LayoutChangeEvent) => {
    contentHeight.value = event.nativeEvent.layout.height;
    onLayout?.(event);
  };

  // The clipping and the animated height follow the caller's `style`, which therefore cannot
  // override them.
  return (
    <Animated.View style={[style, styles.panel, clipped]}>
      <View
        {...(expanded ? undefined : closed)}
        {...view}
        testID={testID}
        onLayout={measure}
        style={[
          styles.content,
          { paddingVertical: spacing('x3'), paddingHorizontal: spacing('x4') },
          style,
        ]}
      >
        {children}
      </View>
    </Animated.View>
  );
}
AccordionPanelRoot.displayName = 'Accordion.Panel';

function AccordionPanelBody(text: TextProps) {
  const { disabled } = useAccordion();
  return (
    <Text
      typography="body/s"
      color={disabled ? 'text/inactive/primary' : 'text/active/secondary'}
      testID="tessel-accordion-panel-body"
      {...text}
    />
  );
}
AccordionPanelBody.displayName = 'Accordion.Panel.Body';

export const AccordionPanel = withStaticProperties(AccordionPanelRoot, {
  Body: AccordionPanelBody,
});

const styles = StyleSheet.create({
  panel: { overflow: 'hidden' },
  // Out of the flow, the content keeps its height while the panel around it grows and shrinks.
  content: { position: 'absolute', width: '100%' },
});

import { Text } from '@tessel/text';
import { oncePerTheme, useTessel } from '@tessel/theme';
import { StyleSheet, View } from 'react-native';
import { CARET_SIZE, TOOLTIP_WIDTH } from '../constants';
import type { TooltipAnchor } from './useAnchoredTooltip';

const stylesOf = oncePerTheme(({ color, spacing }) => {
  const line = { borderColor: color('border/active/secondary') };
  const backgroundColor = color('fill/active/tertiary');
  return StyleSheet.create({
    bubble: {
      ...line,
      position: 'absolute',
      left: 0,
      zIndex: 10,
      elevation: 10,
      width: TOOLTIP_WIDTH,
      padding: spacing('x3'),
      borderWidth: 1,
      borderRadius: spacing('x3'),
      backgroundColor,
    },
    caret: {
      ...line,
      position: 'absolute',
      top: -CARET_SIZE / 2 - 1,
      width: CARET_SIZE,
      height: CARET_SIZE,
      borderTopWidth: 1,
      borderLeftWidth: 1,
      backgroundColor,
      transform: [{ rotate: '45deg' }],
    },
  });
});

/** Beneath its anchor, at which it points. */
export function TooltipBubble({ anchor, text }: { anchor: TooltipAnchor; text: string }) {
  const styles = stylesOf(useTessel());
  const middle = anchor.pageX + anchor.width / 2;
  return (
    <View aria-live="polite" style={[styles.bubble, { top: anchor.pageY + anchor.height + 4 }]}>
      <View style={[styles.caret, { left: middle - CARET_SIZE / 2 }]} />
      <Text typography="body/xs" color="text/active/tertiary">
        {text}
      </Text>
    </View>
  );
}

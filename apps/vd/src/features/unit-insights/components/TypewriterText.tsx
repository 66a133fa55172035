import { Text, type TextProps } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';
import { hidden, revealed, revealMore, shownPart } from './reveal';

export interface TypewriterTextProps extends Pick<TextProps, 'style' | 'typography'> {
  /** One text, or several that stand below each other behind bullets. */
  text: string | readonly string[];
  /** Time for each character, in milliseconds. */
  typeDelay?: number;
  /** Whether the text appears bit by bit, or at once. */
  startAnimation?: boolean;
  onComplete?: () => void;
}

/** Reveals a text character by character. Another text starts anew. */
export const TypewriterText = (props: TypewriterTextProps) => (
  <Typing key={JSON.stringify([props.text, props.startAnimation])} {...props} />
);

function Typing({
  text,
  typeDelay = 20,
  startAnimation = true,
  onComplete,
  style,
  typography,
}: TypewriterTextProps) {
  const { spacing } = useTessel();
  const [items] = useState(() => [text].flat());
  const isInstant = useReducedMotion() || !startAnimation || items.length === 0;
  const [reveal, setReveal] = useState(() => (isInstant ? revealed(items) : hidden));
  const { isComplete } = reveal;
  const interval = Math.min(Math.max(typeDelay, 10), 1000);

  useEffect(() => {
    if (isComplete) return undefined;
    const start = Date.now();
    let shownTicks = 0;
    const timer = setInterval(() => {
      // A phone that is busy draws several characters at once, and is done no later for it.
      const ticks = Math.floor((Date.now() - start) / interval) - shownTicks;
      shownTicks += ticks;
      setReveal((now) => revealMore(items, now, ticks));
    }, interval);
    return () => clearInterval(timer);
  }, [items, interval, isComplete]);

  const complete = useEffectEvent(() => onComplete?.());
  useEffect(() => {
    if (isComplete) complete();
  }, [isComplete]);

  const shown = items
    .slice(0, reveal.currentItemIndex + 1)
    .map((item, index) => shownPart(item, index, reveal));
  const look = { typography, style };
  if (typeof text === 'string') return <Text {...look}>{shown}</Text>;

  return (
    <View style={{ gap: spacing('x1') }}>
      {shown.map((item, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: an item is known by its place
        <View key={index} style={[styles.row, { gap: spacing('x2') }]}>
          <Text {...look} style={[style, { marginRight: spacing('x1') }]}>
            •
          </Text>
          <Text {...look} style={[style, styles.item]}>
            {item}
          </Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start' },
  item: { flex: 1 },
});

import { Text } from '@tessel/text';
import type { MeasuredTextProps } from './MeasuredText';

/** A browser tells no lines: a word that lies lower than the one before begins a new one. */
function linesOf(element: Element) {
  const [node] = element.childNodes;
  const text = node?.textContent ?? '';
  if (!node) return [];

  const lines: string[] = [];
  const { bottom } = element.getBoundingClientRect();
  const word = document.createRange();
  let top = Number.NEGATIVE_INFINITY;
  for (const { 0: match, index } of text.matchAll(/\S+\s*/g)) {
    word.setStart(node, index);
    word.setEnd(node, index + 1);
    const place = word.getBoundingClientRect();
    if (place.top >= bottom) break; // cut off
    if (place.top > top + 1) lines.push('');
    top = Math.max(top, place.top);
    lines.push(`${lines.pop() ?? ''}${match}`);
  }
  return lines;
}

export const MeasuredText = ({ onLines, ...text }: MeasuredTextProps) => (
  <Text
    {...text}
    onLayout={({ nativeEvent }) => {
      const element = 'target' in nativeEvent && nativeEvent.target;
      if (element instanceof Element) onLines(linesOf(element));
    }}
  />
);

import { Children, type ReactNode, useEffect, useRef } from 'react';
import { AccessibilityInfo, Text, type TextProps } from 'react-native';

/**
 * An alert is said when it appears, other words when they change. An iPhone knows no live regions, and
 * Android makes none of a text.
 */
export function LiveText(text: TextProps) {
  const words = wordsOf(text.children);
  const said = useRef(text.role === 'alert' ? '' : words);
  useEffect(() => {
    if (words && words !== said.current) AccessibilityInfo.announceForAccessibility(words);
    said.current = words;
  }, [words]);
  return <Text {...text} />;
}

const wordsOf = (children: ReactNode) =>
  Children.toArray(children)
    .filter((part) => typeof part !== 'object')
    .join('');

import { Children, type ReactNode, useEffect, useRef } from 'react';
import { Text, type TextProps } from 'react-native';
import { announce } from './announce';

/** An alert is said when it appears, other words when they change. */
export function LiveText(text: TextProps) {
  const words = wordsOf(text.children);
  const said = useRef(text.role === 'alert' ? '' : words);
  useEffect(() => {
    if (words !== said.current) announce(words);
    said.current = words;
  }, [words]);
  return <Text {...text} />;
}

const wordsOf = (children: ReactNode) =>
  Children.toArray(children)
    .filter((part) => typeof part !== 'object')
    .join('');

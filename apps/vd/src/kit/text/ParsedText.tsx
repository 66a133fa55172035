import { Children, type ReactNode } from 'react';
import { Text, type TextProps } from 'react-native';
import { type ParseRule, parseText } from './parseText';

export interface ParsedTextProps extends TextProps {
  parse?: readonly ParseRule[];
}

/** A text in which the stretches that a rule matches look different or can be pressed. */
export const ParsedText = ({ parse = [], children, ...text }: ParsedTextProps) => (
  <Text {...text}>
    {joinTexts(children).map((child) =>
      typeof child === 'string'
        ? parseText(child, parse).map(({ text: stretch, rule }, index) =>
            rule ? (
              <Text
                // biome-ignore lint/suspicious/noArrayIndexKey: stretches have no other identity
                key={index}
                style={rule.style}
                onPress={rule.onPress && (() => rule.onPress?.(stretch))}
              >
                {rule.renderText ? rule.renderText(stretch) : stretch}
              </Text>
            ) : (
              stretch
            ),
          )
        : child,
    )}
  </Text>
);

/** Words and values written side by side are one text to the rules. */
function joinTexts(children: ReactNode) {
  const joined: ReactNode[] = [];
  for (const child of Children.toArray(children)) {
    const last = joined.at(-1);
    const text = typeof child === 'number' ? String(child) : child;
    if (typeof text === 'string' && typeof last === 'string') joined.splice(-1, 1, last + text);
    else joined.push(text);
  }
  return joined;
}

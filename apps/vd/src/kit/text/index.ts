export { boldMarkup } from './boldMarkup';
export type { ParsedTextProps } from './ParsedText';
export { type ParseRule, parseText } from './parseText';
export { Text, type TextProps } from './Text';
export { TextType, type TextTypeValue } from './TextType';

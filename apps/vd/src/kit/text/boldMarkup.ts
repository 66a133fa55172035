import { renderBracketParsedText } from '@vd/base/utilities/text/renderBracketParsedText';
import type { StyleProp, TextStyle } from 'react-native';
import type { ParseRule } from './parseText';

/** Shows what a translated text marks with `<b>` and `</b>` in this style. */
export const boldMarkup = (style: StyleProp<TextStyle>): ParseRule => ({
  pattern: /<b>.*?<\/b>/gi,
  renderText: renderBracketParsedText,
  style,
});

import { type MarkedLook, MarkedText, markWords } from '@vd/kit/MarkedText';
import { parseText } from '@vd/kit/text/parseText';

export interface HighlightedTextProps extends MarkedLook {
  text: string;
  /** What is marked, its blanks left out. */
  value?: string;
  /** What is marked in place of `value`. */
  regex?: RegExp;
}

/** A text in which every occurrence of a value stands out. */
export const HighlightedText = ({ text, value = '', regex, ...look }: HighlightedTextProps) => (
  <MarkedText
    {...look}
    stretches={
      regex
        ? parseText(text, [{ pattern: regex }]).map(({ rule, ...piece }) => ({
            ...piece,
            isMarked: !!rule,
          }))
        : markWords(text, [value.replace(/\s/g, '')])
    }
  />
);

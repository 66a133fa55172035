import { type MarkedLook, MarkedText, markWords } from '@vd/kit/MarkedText';

export interface CustomHighlightedTextProps extends MarkedLook {
  text: string;
  /** What the agent searches for, word by word. */
  value: string;
  /** Marks words by their beginning only. */
  prefix?: boolean;
}

/** A search result in which the words searched for stand out. */
export const CustomHighlightedText = ({
  text,
  value,
  prefix,
  ...look
}: CustomHighlightedTextProps) => (
  <MarkedText {...look} stretches={markWords(text, value.split(' '), prefix)} />
);

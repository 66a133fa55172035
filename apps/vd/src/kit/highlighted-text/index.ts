export { CustomHighlightedText, type CustomHighlightedTextProps } from './CustomHighlightedText';
export { HighlightedText, type HighlightedTextProps } from './HighlightedText';

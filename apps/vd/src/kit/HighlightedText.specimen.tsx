import { CustomHighlightedText } from '@vd/kit/CustomHighlightedText';
import { HighlightedText } from '@vd/kit/HighlightedText';

const look = {
  baseStyle: 'body/s',
  highlightedStyle: 'label/m',
  highlightedColor: 'text/error/primary',
} as const;

export const SearchResult = () => (
  <CustomHighlightedText {...look} text="Amelia Tan (R012345A)" value="tan r01" prefix />
);
export const EveryOccurrence = () => (
  <HighlightedText {...look} text="Bayfront, Marina Bay and Bayshore" value="bay" />
);

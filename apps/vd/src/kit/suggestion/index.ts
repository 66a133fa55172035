export {
  SUGGESTION_ITEM_MIN_HEIGHT,
  Suggestion,
  type SuggestionItem,
  type SuggestionProps,
} from './Suggestion';

export {
  type LocationSuggestion,
  LocationSuggestionList,
  type LocationSuggestionListProps,
} from './LocationSuggestionList';

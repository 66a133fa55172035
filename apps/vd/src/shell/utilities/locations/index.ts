export { getSearchOptionsRelativeData } from './getSearchOptionsRelativeData';
export { getStateDataFromAutoSuggestionItem } from './getStateDataFromAutoSuggestionItem';

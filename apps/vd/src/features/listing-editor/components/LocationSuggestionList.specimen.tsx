/*
 * Shows the suggestion list in three states: places found, the same places in the Tessel look, and
 * none found.
 */
import { LocationSuggestionList } from './LocationSuggestionList';

/**
 * The second name is long enough to test wrapping, and the third place has no description.
 */
const places = [
  {
    objectId: 'a',
    displayText: 'Marina Bay',
    displayType: 'MRT station',
    displayDescription: 'Marina, D01',
  },
  {
    objectId: 'b',
    displayText: 'The Residences at Marina Boulevard and Bayfront Avenue by the Sea',
    displayType: 'Condo',
    displayDescription: '8 Marina Boulevard, D01',
  },
  { objectId: 'c', displayText: 'Bayshore Park', displayType: 'Condo' },
];

/**
 * The typed text occurs in the first two names but not in the third.
 */
const list = { id: 'places', value: 'marina', onPressItem: () => {} };

export const Found = () => <LocationSuggestionList {...list} data={places} />;
export const FoundInTessel = () => <LocationSuggestionList {...list} data={places} isTessel />;
export const NotFound = () => <LocationSuggestionList {...list} data={[]} />;

export { AutocompleteApi, type AutocompleteItem } from './AutocompleteApi';
export { Kb9Api } from './Kb9Api';

export { SearchBox } from './SearchBox';
export { SearchField } from './SearchField';

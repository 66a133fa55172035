export { type HeaderIndex, useCollapsibleHeader } from './collapsibleContext';

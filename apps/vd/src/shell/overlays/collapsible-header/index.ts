export type { HeaderIndex } from './CollapsibleHeaders';
export { tabsTransition } from './HeaderSlot';
export { useCollapsibleHeader } from './useCollapsibleHeader';

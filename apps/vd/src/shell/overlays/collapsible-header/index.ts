export { type HeaderIndex, useCollapsibleHeader } from './collapsibleContext';
export { tabsTransition } from './HeaderSlot';

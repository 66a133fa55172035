export { showActionSheet } from './showActionSheet';
export { type SystemDialog, showDialog } from './showDialog';

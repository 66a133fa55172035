export { type SystemDialog, showDialog } from './showDialog';

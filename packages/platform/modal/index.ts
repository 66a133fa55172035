export { Modal } from './Modal';
export { useDialogTitle } from './useDialogTitle';
export { windowsAtRest } from './windowsAtRest';

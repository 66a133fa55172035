import type { AlertButton } from 'react-native';
import { showDialog } from './showDialog';

/** Offers up to three things to do. The last one leaves everything as it is. */
export const showActionSheet = (choices: AlertButton[]) =>
  showDialog({ title: '', buttons: choices, isCancelable: true });

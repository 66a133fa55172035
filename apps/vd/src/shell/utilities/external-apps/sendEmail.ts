import { encodeText } from '../text';
import { openExternally } from './openExternally';

/** A "?", "&" or "," typed into an address would otherwise add recipients or a text to the mail. */
export const sendEmail = (address: string) =>
  openExternally(`mailto:${address.replace(/[^\w.@+!$'*~-]/gu, encodeText)}`);

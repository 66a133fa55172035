import { encodeText, links } from '@platform/links';

/** A "?", "&" or "," typed into an address would otherwise add recipients or a text to the mail. */
export const sendEmail = (address: string) =>
  links.open(`mailto:${address.replace(/[^\w.@+!$'*~-]/gu, encodeText)}`);

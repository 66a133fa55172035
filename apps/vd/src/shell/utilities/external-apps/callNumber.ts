import { dialable } from './dialable';
import { openExternally } from './openExternally';

export const callNumber = (number: number | string) => openExternally(`tel:${dialable(number)}`);

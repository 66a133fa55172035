import { links } from '@platform/links';
import { dialable } from './dialable';

export const callNumber = (number: number | string) => links.open(`tel:${dialable(number)}`);

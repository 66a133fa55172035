import type { en } from './en';

export const th: Record<keyof typeof en, string> = { years_or_more: '{{year}} ปีขึ้นไป' };

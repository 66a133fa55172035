import type { en } from './en';

export const th: Record<keyof typeof en, string> = {};

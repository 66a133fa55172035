import type { en } from './en';

export const th: typeof en = {
  languages_you_speak: 'ภาษาที่คุณพูดได้',
  search_for_language: 'ค้นหาภาษา',
};

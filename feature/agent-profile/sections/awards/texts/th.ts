import type { en } from './en';

export const th: typeof en = {
  award_details_section_title: 'รางวัล',
};

export const en = {
  award_details_section_title: 'Awards',
};

export const th: typeof en = {
  award_details_section_title: 'รางวัล',
};

export const en = {
  award_details_section_title: 'Awards',
};

export const en = {
  languages_you_speak: 'Languages you speak',
  search_for_language: 'Search for a language',
};

export const th: typeof en = {
  languages_you_speak: 'ภาษาที่คุณพูดได้',
  search_for_language: 'ค้นหาภาษา',
};

export const en = {
  skills: 'Skills',
  skills_empty: 'Show clients what you are good at.',
  select_up_to: 'Select up to {{max}}',
  too_many_selected: '{{selected}} of {{max}} selected',
  specialisations: 'Specialisations',
  specialisations_empty: 'Say which kinds of property and service you offer.',
};

export const th: typeof en = {
  skills: 'ทักษะ',
  skills_empty: 'บอกลูกค้าว่าคุณเก่งเรื่องอะไร',
  select_up_to: 'เลือกได้สูงสุด {{max}} รายการ',
  too_many_selected: 'เลือกแล้ว {{selected}} จากสูงสุด {{max}} รายการ',
  specialisations: 'ความเชี่ยวชาญ',
  specialisations_empty: 'บอกประเภทอสังหาริมทรัพย์และบริการที่คุณดูแล',
};

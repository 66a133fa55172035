import type { en } from './en';

export const th: typeof en = {
  skills: 'ทักษะ',
  skills_empty: 'บอกลูกค้าว่าคุณเก่งเรื่องอะไร',
  select_up_to: 'เลือกได้สูงสุด {{max}} รายการ',
  specialisations: 'ความเชี่ยวชาญ',
  specialisations_empty: 'บอกประเภทอสังหาริมทรัพย์และบริการที่คุณดูแล',
};

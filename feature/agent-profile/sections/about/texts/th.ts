import type { en } from './en';

export const th: Omit<typeof en, 'agent_total_transactions_one'> = {
  about_details_section_title: 'เกี่ยวกับ {{firstName}}',
  ratings_and_reviews: '{{ratings}} · รีวิว ({{reviews}})',
  ratings_and_reviews_no_reviews: 'ยังไม่มีรีวิว',
  agent_work_experience_singular: 'ประสบการณ์ {{years}} ปี',
  agent_work_experience_plural: 'ประสบการณ์ {{years}} ปี',
  agent_work_experience_less_than_one: 'ประสบการณ์ไม่ถึง 1 ปี',
  agent_total_transactions: 'ปิดการขายและเช่า {{count}} รายการใน {{years}} ปีที่ผ่านมา',
  agent_languages_spoken: 'พูดภาษา {{languages}}',
  languages: 'ภาษา',
  post_description_title: 'เพิ่มคำแนะนำตัว',
  read_more: 'อ่านเพิ่มเติม',
  edit_about_title: 'เกี่ยวกับคุณ',
  describe_yourself: 'แนะนำตัวคุณ',
  describe_yourself_placeholder: 'คุณช่วยผู้ซื้อและผู้ขายอย่างไร',
  describe_yourself_help: 'ข้อมูลติดต่อในคำแนะนำตัวจะถูกซ่อนบนโปรไฟล์ของคุณ',
  social_links: 'ลิงก์โซเชียล',
  invalid_social_link_url: 'โปรดใส่ที่อยู่เต็มของหน้า {{social}} ของคุณ',
};

/*
 * Holds the Thai wording of the seller pitch section, keyed like the English texts, from the
 * introduction and the AI buttons to the messages for a refused or failed save.
 */
import type { en } from './en';

/**
 * Typed by the English texts, so a key that is missing here fails the type check. The {{count}} in
 * generate_seller_pitch is a placeholder: translate around it and leave its spelling alone.
 */
export const th: typeof en = {
  vendaro: 'Vendaro',
  vendaro_toggle_description: 'บอกเจ้าของที่อยากขายว่าทำไมควรเลือกคุณ',
  vendaro_learn_more: 'ดูเพิ่มเติม',
  vendaro_learn_more_title: 'ชนะใจผู้ขายด้วย Vendaro',
  vendaro_how_this_works_title: 'วิธีการทำงาน',
  vendaro_how_this_works_1: 'เขียนข้อความสั้นๆ หรือให้ AI เขียนจากโปรไฟล์ของคุณ',
  vendaro_how_this_works_2: 'ข้อความจะแสดงบนโปรไฟล์สาธารณะให้เจ้าของที่อยากขายเห็น',
  vendaro_how_this_works_3: 'คุณแก้ไขหรือปิดได้ทุกเมื่อ',
  vendaro_how_to_maximise_title: 'ใช้ให้ได้ผลที่สุด',
  vendaro_how_to_maximise_1: 'บอกจุดเด่นของคุณ เช่น ย่านที่ถนัดหรือผลงาน',
  vendaro_how_to_maximise_2: 'กรอกโปรไฟล์ให้ครบ เพราะ AI ใช้ข้อมูลจากโปรไฟล์',
  seller_button_text: 'เขียนด้วย AI',
  generate_seller_pitch: 'เขียนด้วย AI {{count}}',
  regenerate_seller_pitch: 'เขียนใหม่อีกครั้ง',
  seller_pitch_placeholder: 'ทำไมเจ้าของควรขายกับคุณ',
  seller_pitch_help: 'ไม่ใส่อีโมจิและข้อมูลติดต่อ',
  seller_pitch_emoji: 'โปรดลบอีโมจิออก',
  seller_pitch_contact_info: 'โปรดลบข้อมูลติดต่อและลิงก์ออก',
  seller_pitch_racial: 'โปรดลบคำที่อาจดูหมิ่นหรือกีดกันผู้อื่น',
  seller_pitch_save_failed: 'ยังไม่ได้บันทึกข้อความของคุณ โปรดลองอีกครั้ง',
};

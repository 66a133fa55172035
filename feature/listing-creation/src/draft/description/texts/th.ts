/*
 * Holds the Thai wording for auto-fill: tones, formats, hints and the messages shown while it
 * loads. Its keys are tied to the English table through a type-only import, so the two stay in
 * step at compile time without loading the English texts here.
 */
import type { en } from './en';

/**
 * A key added to en must be added here too, or this no longer compiles; a key that en lacks is
 * refused as well. The values are checked only as strings, so an untranslated text would pass.
 */
export const th: Record<keyof typeof en, string> = {
  auto_fill_v2_tone_professional: 'มืออาชีพ',
  auto_fill_v2_tone_luxury: 'หรูหรา',
  auto_fill_v2_tone_persuasive: 'โน้มน้าวใจ',
  auto_fill_v2_tone_lifestyle: 'ไลฟ์สไตล์',
  auto_fill_v2_tone_energetic: 'กระฉับกระเฉง',
  auto_fill_v2_tone_funny: 'สนุกสนาน',

  auto_fill_v2_format_paragraph_bullet: 'ย่อหน้าและหัวข้อย่อย',
  auto_fill_v2_format_paragraph_only: 'ย่อหน้าเท่านั้น',
  auto_fill_v2_format_bullet_only: 'หัวข้อย่อยเท่านั้น',

  auto_fill_v2_hint_nearby_schools: 'โรงเรียนใกล้เคียง',
  auto_fill_v2_hint_unique_features: 'จุดเด่นเฉพาะตัว',
  auto_fill_v2_hint_family_friendliness: 'เหมาะกับครอบครัว',
  auto_fill_v2_hint_proximity_mrt: 'ใกล้สถานีรถไฟฟ้า',
  auto_fill_v2_hint_highway_access: 'ใกล้ทางด่วน',
  auto_fill_v2_hint_nearby_amenities: 'สิ่งอำนวยความสะดวกใกล้เคียง',

  auto_fill_v2_loading_thinking: 'กำลังคิด…',
  auto_fill_v2_loading_understanding: 'กำลังอ่านประกาศของคุณ…',
  auto_fill_v2_loading_headline: 'กำลังเขียนหัวข้อประกาศ…',
  auto_fill_v2_loading_description: 'กำลังเขียนรายละเอียด…',
  auto_fill_v2_loading_features: 'กำลังเพิ่มจุดเด่น…',
  auto_fill_v2_loading_tone: 'กำลังปรับสำนวน…',
  auto_fill_v2_loading_formatting: 'กำลังจัดรูปแบบข้อความ…',
  auto_fill_v2_loading_quality: 'กำลังอ่านทวนอีกครั้ง…',
  auto_fill_v2_loading_final_checks: 'กำลังตรวจสอบครั้งสุดท้าย…',
  auto_fill_v2_loading_finalizing: 'ใกล้เสร็จสมบูรณ์…',
  auto_fill_v2_loading_almost_done: 'อีกนิดเดียว…',
};

import type { en } from './en';

export const th: Record<keyof typeof en, string> = {
  reference_note: 'บันทึกอ้างอิง',
  reference_note_help: 'มีเพียงคุณที่เห็นข้อความนี้',
  headline: 'หัวข้อประกาศ',
  listing_description: 'รายละเอียด',
  in_thai: 'ภาษาไทย',
  in_english: 'ภาษาอังกฤษ',
  required: 'ต้องกรอก',

  tips: 'คำแนะนำ',
  done: 'เสร็จ',
  headline_tooltip_description: 'บอกจุดเด่นในไม่กี่คำ เช่น ทำเล ขนาด วิว หรือสถานีรถไฟฟ้าใกล้เคียง',
  good_headline_example: 'ตัวอย่างหัวข้อที่ดี:',
  headline_examples: 'ห้องมุมวิวแม่น้ำ\nบ้านเงียบสงบใกล้โรงเรียนดัง',
  description_tooltip_description:
    'บรรยายห้อง วิว ย่านรอบๆ และสิ่งที่พิเศษ ไม่ต้องใส่เบอร์โทรศัพท์ เพราะแสดงอยู่ข้างประกาศแล้ว',

  word_count: 'นับตามวรรคได้ {{count}} (อย่างน้อย {{minimum}})',
  description_word_count_modal_title: 'อย่างน้อย {{count}} คำ',
  description_word_count_modal_description: 'ผู้ซื้อดูประกาศที่มีข้อมูลครบนานกว่า และติดต่อบ่อยกว่า',
  requirement: 'สิ่งที่ต้องมี',
  word_count_requirement: 'รายละเอียดอย่างน้อย {{count}} คำ',

  ai_video_note_title: 'รับวิดีโอที่สร้างโดย AI',
  ai_video_note_description:
    'AI สร้างวิดีโอจากรูปภาพของคุณได้ เพื่อให้วิดีโอออกมาดี เขียนรายละเอียดอย่างน้อย {{characters}} ตัวอักษร แล้วขอวิดีโอในแกลเลอรี',

  disclaimer: 'ข้อควรทราบ',
  disclaimer_description:
    'ประกาศของคุณอาจแสดงบน {{market}} ด้วย AI จะเขียนหัวข้อและรายละเอียดสำหรับเว็บไซต์นั้นเมื่อคุณบันทึก',

  other_portal_texts: '{{market}} มีข้อความของตัวเอง แก้ไขได้ที่แท็บของเว็บไซต์นั้น',

  ai_generation_title: 'เขียนด้วย AI',
  ai_generation_description: 'AI เขียนหัวข้อและรายละเอียดจากข้อมูลที่คุณกรอกไว้',
  ai_generation_unavailable: 'ยังติดต่อ AI ไม่ได้ในขณะนี้ คุณเขียนข้อความเองได้',
  ai_generation_error: 'เขียนข้อความไม่สำเร็จ ตรวจสอบการเชื่อมต่อแล้วลองอีกครั้ง',
  auto_fill: 'เขียนข้อความ',
  writing: 'กำลังเขียน…',
  rewrite: 'เขียนใหม่',
  attempts_this_month: 'เหลือ {{remaining}} จาก {{total}} ครั้งในเดือนนี้',

  auto_fill_v2_description: 'เลือกสำนวนและสิ่งที่อยากให้กล่าวถึง แล้วให้ AI เขียนให้',
  auto_fill_v2_try: 'ลองเลย',
  auto_fill_v2_optional: '(ไม่บังคับ)',
  auto_fill_v2_tone: 'สำนวน',
  auto_fill_v2_format: 'รูปแบบ',
  auto_fill_v2_hints: 'สิ่งที่อยากให้กล่าวถึง',
  auto_fill_v2_hints_description: 'เลือกจากตัวเลือก หรือเขียนเอง',
  auto_fill_v2_hint_placeholder: 'เช่น เพิ่งปรับปรุงใหม่เมื่อปีที่แล้ว',
  auto_fill_v2_refine: 'ปรับให้ดีขึ้น',
  auto_fill_v2_generate: 'เขียนข้อความ',
  auto_fill_v2_generate_again: 'เขียนใหม่',
  auto_fill_v2_apply: 'ใช้ข้อความนี้',
};

import type { en } from './en';

export const th: Record<keyof typeof en, string> = {
  empty_error: 'ยังไม่ได้ระบุ{{type}}',
  min_floor_size_error: 'พื้นที่ใช้สอยต้องไม่น้อยกว่า {{minimum}}',
  land_area_min_sqft_error: 'กรอกจำนวนเต็มอย่างน้อย 20 ตารางฟุต',
  land_area_min_acre_error: 'กรอกอย่างน้อย 0.01 เอเคอร์ ทศนิยมไม่เกินสองตำแหน่ง',
  price_per_unit_error: '{{title}}ต้องไม่ต่ำกว่า {{price}} ต่อหน่วยพื้นที่',

  location_property_name_empty_error: 'กรอกชื่ออสังหาริมทรัพย์',
  location_property_name_max_error: 'ใช้ได้ไม่เกิน 100 ตัวอักษร',
  location_completion_year_error: 'กรอกปี ค.ศ. เป็นตัวเลขสี่หลัก',
  location_completion_year_range_error: 'กรอกปี ค.ศ. ระหว่าง 1850 ถึง 2050',
  location_township_text_error: 'ใช้ได้ไม่เกิน 50 ตัวอักษร',

  headline_minimum_character_error: 'ใช้อย่างน้อย 10 ตัวอักษร',
  headline_max_character_error: 'ใช้ได้ไม่เกิน 70 ตัวอักษร',
  headline_unsupported_character_error: 'ลบอักขระพิเศษออก',
  headline_phone_number_error: 'ลบหมายเลขโทรศัพท์ออก',
  headline_punctuation_error: 'ตรวจสอบเครื่องหมายวรรคตอน',
  headline_abbreviation_error: 'ใช้ตัวพิมพ์ใหญ่เฉพาะตัวอักษรแรกของคำ',
  headline_repetitive_word_error: 'ใช้แต่ละคำเพียงครั้งเดียว',
  description_min_word_error: 'ต้องมีอย่างน้อย 20 คำ โดยนับจากการเว้นวรรค',
  description_max_length_error: 'ใช้ได้ไม่เกิน 2000 ตัวอักษร',
  description_racist_error: 'ลบคำที่อาจทำให้ผู้อื่นขุ่นเคือง',
};

import type { en } from './en';

export const th: Record<keyof typeof en, string> = {
  optional: 'ไม่บังคับ',
  yes: 'ใช่',
  no: 'ไม่',
  yes_no_error: 'เลือก “ใช่” หรือ “ไม่”',
  whole_number_hint: 'กรอกเป็นจำนวนเต็มเท่านั้น ส่วนที่เหลือจะถูกตัดออก',
  text_input_placeholder: 'กรอก{{text}}',
  unchecked_error: 'ยังตรวจสอบไม่ได้ ไปต่อได้เมื่อคุณออนไลน์อีกครั้ง',
  check_failed_error: 'ยังตรวจสอบไม่ได้ โปรดลองอีกครั้งในอีกสักครู่',
  stepper_less: 'ลด{{label}}',
  stepper_more: 'เพิ่ม{{label}}',
};

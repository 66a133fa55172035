import type { en } from './en';

export const th: Record<keyof typeof en, string> = {
  create_new_listing: 'ประกาศใหม่',

  exit: 'บันทึกและออก',
  exit_title: 'บันทึกการเปลี่ยนแปลงไหม',
  exit_description: 'ข้อมูลที่คุณกรอกจะหายไปหากไม่บันทึก',
  exit_description_live: 'ประกาศนี้ออนไลน์อยู่ สิ่งที่คุณบันทึกจะแสดงทันที',
  exit_incomplete_title: 'ยังบันทึกประกาศนี้ไม่ได้',
  exit_incomplete_description: 'ยังต้องทำ: {{steps}} ข้อมูลที่คุณกรอกจะหายไปหากออกตอนนี้',
  exit_unchecked_title: 'ตรวจสอบประกาศนี้ไม่สำเร็จ',
  exit_unchecked_description: 'การเปลี่ยนแปลงของคุณยังอยู่ แต่จะหายไปหากออกตอนนี้',
  exit_stay: 'แก้ไขต่อ',
  exit_save: 'บันทึกและออก',
  exit_without_saving: 'ออกโดยไม่บันทึก',
  saved_as_draft: 'บันทึกเป็นฉบับร่างแล้ว',

  editCrossListedListingModal_title: 'ประกาศนี้อยู่บน {{market}} ด้วย',
  editCrossListedListingModal_description:
    'สิ่งที่คุณแก้ไขที่นี่จะเปลี่ยนประกาศบน {{market}} ด้วย ยกเว้นหัวข้อและรายละเอียดที่นั่นซึ่งจะคงเดิม',
  editCrossListedListingModal_primaryButton: 'เข้าใจแล้ว',
};

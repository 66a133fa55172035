import type { en } from './en';

export const th: Record<keyof typeof en, string> = {
  create_new_listing: 'ประกาศใหม่',

  exit: 'บันทึกและออก',
  exit_title: 'ออกจากประกาศนี้ใช่ไหม',
  exit_description: 'ข้อมูลที่คุณกรอกจะหายไปหากไม่บันทึก',
  exit_save: 'บันทึกและออก',
  exit_without_saving: 'ออกโดยไม่บันทึก',

  editCrossListedListingModal_title: 'ประกาศนี้อยู่บนทั้งสองเว็บไซต์',
  editCrossListedListingModal_description: 'สิ่งที่คุณแก้ไขที่นี่จะเปลี่ยนประกาศบน {{market}} ด้วย',
  editCrossListedListingModal_primaryButton: 'เข้าใจแล้ว',
};

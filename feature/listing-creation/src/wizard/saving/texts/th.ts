import type { en } from './en';

export const th: Record<keyof typeof en, string> = {
  saving_listing: 'กำลังบันทึกประกาศของคุณ…',
  still_saving: 'กำลังบันทึกประกาศของคุณอยู่ หากบันทึกไม่สำเร็จ การเปลี่ยนแปลงของคุณจะหายไป',
  listing_saved: 'บันทึกประกาศของคุณแล้ว',
  listing_creation_failed: 'บันทึกประกาศไม่สำเร็จ ข้อมูลของคุณยังอยู่ครบ ลองอีกครั้ง',
};

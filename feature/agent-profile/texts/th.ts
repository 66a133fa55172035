import type { en } from './en';

export const th: typeof en = {
  profile: 'โปรไฟล์',
  back: 'ย้อนกลับ',
  share: 'แชร์',
  add: 'เพิ่ม',
  edit: 'แก้ไข',
  save: 'บันทึก',
  cancel: 'ยกเลิก',
  selected: 'เลือกแล้ว {{selected}} รายการ',
  saving: 'กำลังบันทึก…',
  saved_successfully: 'บันทึกแล้ว',
  updated_successfully: 'อัปเดตแล้ว',
  deleted_successfully: 'ลบแล้ว',
  failed_to_save: 'บันทึกการเปลี่ยนแปลงไม่สำเร็จ',
  view_n_more: 'ดูอีก {{n}} รายการ',
  retry: 'ลองอีกครั้ง',
  something_went_wrong: 'เกิดข้อผิดพลาด โปรดลองอีกครั้ง',
};

import type { en } from './en';

export const th: typeof en = {
  crop: 'ครอบตัด',
  delete: 'ลบ',
  discard: 'ละทิ้ง',
  discard_crop_question: 'ออกโดยไม่ครอบตัดหรือไม่',
  upload_photo: 'รูปใหม่',
  upload_photo_error: 'ไม่สามารถใช้รูปนี้ได้',
  upload_photo_file_type_error: 'โปรดเลือกรูป JPG หรือ PNG',
  upload_photo_file_size_error: 'โปรดเลือกรูปที่มีขนาดไม่เกิน 10 MB',
  delete_photo_error: 'ลบไม่สำเร็จ',
};

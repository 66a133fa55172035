/**
 * Holds the words of the photo and frame screens in English and Thai, under the same keys.
 */
export const en = {
  edit_profile_photo_title: 'Profile photo',
  edit_profile_photo_frame: 'Frame',
  edit_profile_frame_title: 'Choose a frame',
  edit_profile_frame_default_frame_title: 'No frame',
  edit_profile_frame_teal_frame_title: 'Teal',
  edit_profile_frame_call_now_frame_title: 'Call now',
  delete_profile_photo_question: 'Delete your profile photo?',
  apply: 'Apply',
  profile_verified: 'Verified agent',
  profile_licences: 'Licence {{licences}}',
};

/**
 * The type makes a key that is missing here a compile error. The placeholder {{licences}} is not
 * checked by it, and must be spelt as in the English text to be filled in.
 */
export const th: typeof en = {
  edit_profile_photo_title: 'รูปโปรไฟล์',
  edit_profile_photo_frame: 'กรอบรูป',
  edit_profile_frame_title: 'เลือกกรอบรูป',
  edit_profile_frame_default_frame_title: 'ไม่มีกรอบ',
  edit_profile_frame_teal_frame_title: 'สีเขียวน้ำทะเล',
  edit_profile_frame_call_now_frame_title: 'โทรเลย',
  delete_profile_photo_question: 'ลบรูปโปรไฟล์ของคุณหรือไม่',
  apply: 'ใช้',
  profile_verified: 'เอเจนต์ที่ยืนยันตัวตนแล้ว',
  profile_licences: 'ใบอนุญาต {{licences}}',
};

export const kitTexts = {
  'kit.back': 'ย้อนกลับ',
  'kit.close': 'ปิด',
  'kit.decrease': 'ลด',
  'kit.delete': 'ลบ',
  'kit.hide_password': 'ซ่อนรหัสผ่าน',
  'kit.increase': 'เพิ่ม',
  'kit.more_options': 'ตัวเลือกเพิ่มเติม',
  'kit.notifications': 'การแจ้งเตือน',
  'kit.rating': '{rating} จาก 5 ดาว',
  'kit.show_password': 'แสดงรหัสผ่าน',
  'kit.tabs_left': 'แสดงแท็บทางซ้าย',
  'kit.tabs_right': 'แสดงแท็บทางขวา',
};

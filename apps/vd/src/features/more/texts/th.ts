export const moreTexts = {
  'menu.account': 'บัญชี',
  'menu.billing': 'การเรียกเก็บเงินและใบเสร็จ',
  'menu.buy_credits': 'ซื้อเครดิตโฆษณา',
  'menu.credit_report': 'การใช้เครดิต',
  'menu.edit_profile': 'แก้ไขโปรไฟล์',
  'menu.help': 'ความช่วยเหลือ',
  'menu.language': 'ภาษา',
  'menu.log_out': 'ออกจากระบบ',
  'menu.log_out_description': 'คุณจะต้องใช้รหัสผ่านเพื่อเข้าสู่ระบบอีกครั้ง',
  'menu.log_out_title': 'ออกจากระบบ?',
  'menu.notification_settings': 'ตั้งค่าการแจ้งเตือน',
  'menu.notifications': 'การแจ้งเตือน',
};

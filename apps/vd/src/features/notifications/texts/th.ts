export const texts = {
  'notifications.none': 'คุณอ่านครบทุกรายการแล้ว!',
  'notifications.mark_read': 'ทำเครื่องหมายว่าอ่านแล้ว',
  'notifications.delete': 'ลบการแจ้งเตือน',
  'notifications.swipe.read': 'อ่านแล้ว',
  'notifications.swipe.delete': 'ลบ',
  'notifications.guide.read': 'ปัดไปทางขวาเพื่อทำเครื่องหมายว่าอ่านแล้ว',
  'notifications.guide.delete': 'ปัดไปทางซ้ายเพื่อลบการแจ้งเตือน',
  'notifications.unread': 'ยังไม่ได้อ่าน',
  'notifications.age.seconds': '{count} วิ.',
  'notifications.age.minutes': '{count} นาที',
  'notifications.age.hours': '{count} ชม.',
  'notifications.age.days': '{count} วัน',
};

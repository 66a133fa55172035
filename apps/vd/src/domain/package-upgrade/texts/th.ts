export const packageUpgradeTexts = {
  'upgrade.screen.header.title': 'ปลดล็อก {feature}',
  'upgrade.screen.header.description': 'อัปเกรดแพ็กเกจเพื่อใช้ {feature}',
  'upgrade.screen.learn.more': 'ดูข้อมูลแพ็กเกจเพิ่มเติม',
  'upgrade.screen.cta': 'ติดต่อเราเพื่ออัปเกรด',
  'upgrade.screen.entitlement.push_notification.title': 'การแจ้งเตือนทุกชั่วโมง',
  'upgrade.screen.benefit.download.1.title': 'นำรายชื่อผู้สนใจไปใช้ต่อได้',
  'upgrade.screen.benefit.download.1.description': 'ดาวน์โหลดรายชื่อผู้สนใจเป็นไฟล์เพื่อใช้กับเครื่องมือของคุณ',
  'upgrade.screen.benefit.download.2.title': 'ประหยัดเวลา',
  'upgrade.screen.benefit.download.2.description': 'ใช้เวลาค้นหาน้อยลง มีเวลาให้ลูกค้ามากขึ้น',
  'upgrade.screen.benefit.download.3.title': 'ปิดการขายได้มากขึ้น',
  'upgrade.screen.benefit.download.3.description': 'ติดตามลูกค้าที่ใช่ในเวลาที่เหมาะสม',
  'upgrade.screen.benefit.hourlyNotification.1.title': 'รู้ก่อนใคร',
  'upgrade.screen.benefit.hourlyNotification.1.description': 'รับทราบประกาศใหม่สำหรับลูกค้าของคุณทุกชั่วโมง',
  'upgrade.screen.benefit.priceChanges.1.title': 'เห็นทุกการเปลี่ยนแปลงราคา',
  'upgrade.screen.benefit.priceChanges.1.description':
    'รับทราบเมื่อราคาของประกาศในรายการที่ติดตามเปลี่ยนไป',
};

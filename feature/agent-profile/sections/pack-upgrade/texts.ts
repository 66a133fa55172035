export const en = {
  pack_upgrade_title: 'Upgrade your package',
  pack_upgrade_section:
    'Let clients see your listings, reviews, posts and events. A larger package shows your full profile.',
  pack_upgrade_button: 'See how to upgrade',
  pack_upgrade_full_profile: 'The full profile',
  pack_upgrade_description:
    '{{feature}} is part of a larger package. We will gladly help you to find the right one.',
  pack_upgrade_manager: 'Your account manager',
  pack_upgrade_support: 'Customer support',
};

export const th: typeof en = {
  pack_upgrade_title: 'อัปเกรดแพ็กเกจของคุณ',
  pack_upgrade_section: 'ให้ลูกค้าเห็นประกาศ รีวิว โพสต์ และกิจกรรมของคุณ แพ็กเกจที่ใหญ่กว่าจะแสดงโปรไฟล์แบบเต็ม',
  pack_upgrade_button: 'ดูวิธีอัปเกรด',
  pack_upgrade_full_profile: 'โปรไฟล์แบบเต็ม',
  pack_upgrade_description: '{{feature}} อยู่ในแพ็กเกจที่ใหญ่กว่า เรายินดีช่วยคุณเลือกแพ็กเกจที่เหมาะสม',
  pack_upgrade_manager: 'ผู้ดูแลบัญชีของคุณ',
  pack_upgrade_support: 'ฝ่ายบริการลูกค้า',
};

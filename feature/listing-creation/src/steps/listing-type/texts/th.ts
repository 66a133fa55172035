import type { en } from './en';

export const th: Record<keyof typeof en, string> = {
  property_category: 'อสังหาริมทรัพย์',
  residential_caption: 'บ้าน คอนโด และห้องพัก',
  commercial_caption: 'สำนักงาน ร้านค้า และโรงงาน',
  for: 'ประกาศเพื่อ',
  rental_type: 'ประเภทการเช่า',

  auction: 'ประกาศนี้เป็นการประมูล',
  auction_date: 'วันที่ประมูล',
  auction_date_past_error: 'เลือกวันที่ยังมาไม่ถึง',

  availability: 'วันที่เข้าอยู่ได้',
  availability_now: 'ทันที',
  availability_later: 'เลือกวันที่',
  availability_date_missing: 'เลือกวันที่',

  lease_term: 'ระยะเวลาเช่า',
  cobroke: 'รับร่วมขายกับเอเจนต์อื่น',
  reference_number: 'รหัสอ้างอิง',

  contact_information: 'ข้อมูลติดต่อ',
  lister_license: 'เลขที่ใบอนุญาต',
  lister_license_verify: 'ตรวจสอบใบอนุญาต',
  lister_license_pending_error: 'กรุณาตรวจสอบใบอนุญาตก่อน',
  lister_license_verify_error: 'ตรวจสอบใบอนุญาตไม่สำเร็จ ลองอีกครั้ง',
  lister_license_unknown_error: 'ไม่พบเลขที่ใบอนุญาตนี้ในทะเบียน กรุณาแก้ไข',
  lister_contacts_question: 'เบอร์มือถือ เบอร์โทรศัพท์ และอีเมลด้านล่างเป็นของ {{name}} ใช่ไหม',
  lister_name: 'ชื่อ',
  lister_mobile: 'เบอร์มือถือ',
  lister_phone: 'เบอร์โทรศัพท์',
  lister_number_error: 'กรอกหมายเลขในประเทศโดยไม่ใส่รหัสประเทศ',
  lister_email: 'อีเมล',
  lister_email_error: 'กรอกอีเมลบรรทัดละหนึ่งที่อยู่',
  lister_line_id: 'ไอดีไลน์',
};

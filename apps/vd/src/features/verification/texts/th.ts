import { Config } from '@core/env';

export const verificationTexts = {
  'verified_agent_badge.title': 'ยืนยันแล้ว',
  'agent_verification_modal.header.license': 'ยืนยันใบอนุญาต',
  'agent_verification_modal.header.otp': 'ยืนยันเบอร์โทรศัพท์',
  'agent_verification_modal.footer.otp.info1': 'ไม่ใช่เบอร์ของคุณใช่ไหม ',
  'agent_verification_modal.footer.otp.info2': 'เปลี่ยนในทะเบียน',
  'agent_verification_modal.license_step.error.license_invalid':
    'ไม่พบเลขที่ใบอนุญาตนี้ กรุณาตรวจสอบแล้วลองอีกครั้ง',
  'agent_verification_modal.license_step.mobile_placeholder': 'ไม่พบเบอร์โทรศัพท์',
  'agent_verification_modal.license_step.mobile_section.title': 'เบอร์โทรศัพท์ที่ลงทะเบียน',
  'agent_verification_modal.license_step.mobile_section.description':
    'เราจะส่งรหัสไปยังเบอร์ในทะเบียนนายหน้า',
  'agent_verification_modal.license_step.mobile_section.loader': 'กำลังค้นหาเบอร์ของคุณ',
  'vl.document.upload.max': 'อัปโหลดเอกสารได้ไม่เกิน {max} ฉบับ',
  'vl.document.upload.error': 'อัปโหลดเอกสารไม่สำเร็จ กรุณาลองอีกครั้ง',
  'vl.document.unsupported.file.type': 'ใช้ไฟล์ประเภทนี้ไม่ได้',
  'vl.file.size.exceeds.limit': 'ไฟล์นี้มีขนาดเกิน {maxLimit}',
  'agent_verification_modal.footer.lpeph.link': Config.ORIGINS['agent-registry'],
};

export const profileTexts = {
  'editprofile.personal_information': 'ข้อมูลส่วนตัว',
  'editprofile.change_personal_information': 'ต้องการเปลี่ยนข้อมูลเหล่านี้หรือไม่',
  'editprofile.contact_customer_service_part': 'กรุณาเขียนถึง {email}',
  'editprofile.street_address1': 'ที่อยู่ บรรทัดที่ 1',
  'editprofile.street_address2': 'ที่อยู่ บรรทัดที่ 2',
  'editprofile.write_your_profile_summary': 'แนะนำตัวคุณ',
};

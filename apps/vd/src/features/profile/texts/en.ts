export const profileTexts = {
  'editprofile.personal_information': 'Personal information',
  'editprofile.change_personal_information': 'Do you need to change these details?',
  'editprofile.contact_customer_service_part': 'Please write to {email}.',
  'editprofile.street_address1': 'Address line 1',
  'editprofile.street_address2': 'Address line 2',
  'editprofile.write_your_profile_summary': 'Tell people about yourself',
};

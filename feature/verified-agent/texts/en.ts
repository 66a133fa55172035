export const en = {
  verified_agent_any_license: 'agent',

  verified_agent_preEkyc_title: 'Become a verified agent',
  verified_agent_preEkyc_description: 'Clients trust a profile that we have checked.',
  verified_agent_preEkyc_button: 'Find out more',
  verified_agent_preData_title: 'Become a verified agent',
  verified_agent_preData_description: 'Clients trust a profile that we have checked.',
  verified_agent_preData_button: 'Find out more',
  verified_agent_inProgress_title: 'Finish your identity check',
  verified_agent_inProgress_description: 'You have begun it. Only a few minutes are left.',
  verified_agent_inProgress_button: 'Continue',
  verified_agent_ekycRejected_title: 'We could not check your identity',
  verified_agent_ekycRejected_description:
    'Please try again with a sharp photo of your identity document.',
  verified_agent_ekycRejected_button: 'Try again',
  verified_agent_postEkyc_title: 'Verify your {licenseType} licence',
  verified_agent_postEkyc_description: 'Your identity is checked. This is the last step.',
  verified_agent_postEkyc_button: 'Verify now',
  verified_agent_postVerification_title: 'You are a verified agent',
  verified_agent_postVerification_description: 'Clients see the badge on your profile.',
  verified_agent_postVerification_button: 'View my account',
  verified_agent_licenseExpired_title: 'Your {licenseType} licence has expired',
  verified_agent_licenseExpired_description: 'Verify the renewed licence to get your badge back.',
  verified_agent_licenseExpired_button: 'Reactivate',
  verified_agent_badgeRemoved_title: 'Your badge has been removed',
  verified_agent_badgeRemoved_description: 'If you think this is a mistake, ask us to look again.',
  verified_agent_badgeRemoved_button: 'Appeal',
  verified_agent_verificationOnHold_title: 'Your verification is on hold',
  verified_agent_verificationOnHold_description: 'We are checking your details and will tell you.',
  verified_agent_verificationOnHold_button: 'View my account',
  verified_agent_verificationRejected_title: 'Your verification was not approved',
  verified_agent_verificationRejected_description:
    'The details that you gave do not match the register of agents.',
  verified_agent_verificationRejected_button: 'View my account',
  verified_agent_customerSupport_title: 'Let us help you to get verified',
  verified_agent_customerSupport_description:
    'Your licence is verified, but your records are incomplete. Please call us.',
  verified_agent_customerSupport_button: 'Call us',

  verified_agent_pre_ekyc_card_footer_more_than_300_slots: 'Places are available',
  verified_agent_pre_ekyc_card_footer_between_100_300_slots: 'Fewer than 300 places left',
  verified_agent_pre_ekyc_card_footer_less_than_100_slots: 'Fewer than 100 places left',
  verified_agent_pre_ekyc_card_footer_slots_full: 'All places are taken for now',
  verified_agent_popover_slot_text:
    'We verify a limited number of agents at a time. New places open regularly.',
  verified_agent_popover_label: 'About the places',

  verified_agent_modal_title: 'Become a verified agent',
  verified_agent_modal_banner:
    'We are still collecting your records. You can begin as soon as they are here.',
  verified_agent_modal_badge:
    '<b>Stand out</b> with a badge on your profile and on all your listings.',
  verified_agent_modal_identity:
    '<b>Check your identity</b> with your identity document. It takes a few minutes.',
  verified_agent_modal_license:
    '<b>Verify your licence</b> with a code that we send to your registered phone number.',
  verified_agent_modal_button: 'Go to my account',
};

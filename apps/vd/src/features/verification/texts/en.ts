import { Config } from '@core/env';

const help = Config.ORIGINS['help-web'];

export const texts = {
  'verified_agent_badge.title': 'Verified',
  'agent_verification_modal.header.license': 'Verify your licence',
  'agent_verification_modal.header.otp': 'Verify your phone',
  'agent_verification_modal.footer.otp.info1': 'Is this not your number? ',
  'agent_verification_modal.footer.otp.info2': 'Change it in the register',
  'agent_verification_modal.license_step.error.license_invalid':
    "We can't find this licence number. Please check it and try again.",
  'agent_verification_modal.license_step.mobile_placeholder': 'No phone number found',
  'agent_verification_modal.license_step.mobile_section.title': 'Registered phone number',
  'agent_verification_modal.license_step.mobile_section.description':
    'We will send a code to the number in the register of agents.',
  'agent_verification_modal.license_step.mobile_section.loader': 'Looking up your number',
  'vl.document.upload.max': 'You can upload up to {max} documents.',
  'vl.document.upload.error': 'This document could not be uploaded. Please try again.',
  'vl.document.unsupported.file.type': "This type of file can't be used.",
  'vl.file.size.exceeds.limit': 'This file is larger than {maxLimit}.',
  /** The register of agents, where a phone number can be changed. */
  'agent_verification_modal.footer.lpeph.link': Config.ORIGINS['agent-registry'],
  'agent_verification_modal.license_step.title': 'Is this licence yours?',
  'agent_verification_modal.license_step.description':
    'We check it against the register of agents and send a code to the phone number listed there.',
  'agent_verification_modal.license_step.profile': 'This profile gets the badge',
  'agent_verification_modal.license_step.portals': 'On Vandelo and Orlenta',
  'agent_verification_modal.license_step.type': 'Type of licence',
  'agent_verification_modal.license_step.type_placeholder': 'Choose a type',
  'agent_verification_modal.license_step.number': 'Licence number',
  'agent_verification_modal.license_step.number_info': '{count} digits, as on your licence',
  'agent_verification_modal.license_step.send_code': 'Send code',
  'agent_verification_modal.license_step.retry': 'Try again',
  'agent_verification_modal.license_step.error.general':
    "We can't reach the register right now. Please try again.",
  'agent_verification_modal.license_step.warning.expired':
    'This licence has expired. If you have renewed it, we can look at it ourselves.',
  'agent_verification_modal.license_step.warning.rejected':
    'The register did not confirm this licence for you. If you think this is a mistake, we can look at it ourselves.',
  'agent_verification_modal.license_step.warning.withoutPhone':
    'We cannot send a code for this type of licence. Ask for a review, and we will check it ourselves.',
  'agent_verification_modal.license_step.appeal.button': 'Ask for a review',
  'agent_verification_modal.license_step.appeal.done':
    'We have your request and will answer by email.',
  'agent_verification_modal.otp_step.sent': 'We have sent a code to <b>{number}</b>.',
  'agent_verification_modal.otp_step.code': 'Code',
  'agent_verification_modal.otp_step.verify': 'Verify',
  'agent_verification_modal.otp_step.retry': 'Try again',
  'agent_verification_modal.otp_step.not_received': "Didn't get a code?",
  'agent_verification_modal.otp_step.resend': 'Send another one',
  'agent_verification_modal.otp_step.resend_in': 'Send another one in {seconds} s',
  'agent_verification_modal.otp_step.error.not_sent':
    'The code could not be sent. Please try again.',
  'agent_verification_modal.otp_step.error.too_often':
    'You have tried too often. Please wait a while.',
  'agent_verification_modal.otp_step.error.not_checked':
    'The code could not be confirmed. Please check it and try again.',
  'agent_verification_modal.otp_step.error.wrong': 'This is not the code that we sent.',
  'agent_verification_modal.otp_step.error.expired': 'This code has expired. Ask for another one.',
  'agent_verification_modal.otp_step.error.not_saved':
    'Your phone is verified, but the licence could not be saved. Please try again.',
  'agent_verification_modal.success.title': 'You are verified',
  'agent_verification_modal.success.description':
    'The badge appears on your profile and listings within a day.',
  'agent_verification_modal.success.benefits': 'What you get from it',
  'agent_verification_modal.success.trust.title': 'More trust',
  'agent_verification_modal.success.trust.description':
    'Clients see that we have checked your identity and your licence.',
  'agent_verification_modal.success.listings.title': 'Listings that stand out',
  'agent_verification_modal.success.listings.description':
    'The badge stands beside your name on each of them.',
  'agent_verification_modal.success.leads.title': 'Better enquiries',
  'agent_verification_modal.success.leads.description':
    'Serious clients look for verified agents first.',
  'agent_verification_modal.success.button': 'Done',

  'vl.title': 'Listing verification',
  'vl.about.eligible': 'Send us the documents, and we check them.',
  'vl.about.notEligible': 'Add what is missing, then apply.',
  'vl.about.inReview': 'We are checking your documents. This takes up to three working days.',
  'vl.about.verified': 'Clients see that we have checked this listing.',
  'vl.about.rejected': 'Fix what our reviewers point out, then apply again.',
  'vl.about.removed': 'This listing no longer has the badge. You can apply again.',
  'vl.about.expired': 'Send current documents to get the badge back.',
  'vl.about.renew': 'The badge stays while we check your new documents.',
  'vl.about.extensionRejected': 'The badge stays until this day. You can apply again before.',
  'vl.about.expiringSoon': 'Send current documents now to keep the badge.',
  'vl.timeline.valid_until': 'Valid until',
  'vl.timeline.expired_on': 'Expired on',
  'vl.timeline.rejected_on': 'Rejected on',
  'vl.timeline.removed_on': 'Removed on',
  'vl.timeline.submitted_on': 'Submitted on',
  'vl.process.text': 'How verification works',
  'vl.process.link': `${help}/verified-listings`,
  'vl.detail.status': 'Status',
  'vl.detail.criteria': 'What to fix',
  'vl.detail.edit': 'Edit listing',
  'vl.detail.apply': 'Send documents',
  'vl.criteria.MISSING_LOCATION': 'The location is missing',
  'vl.criteria.MISSING_UNIT_NO': 'The unit number is missing',
  'vl.criteria.MISSING_PHOTOS': 'There are too few photos',
  'vl.criteria.MISSING_FLOOR_PLAN': 'The floor plan is missing',
  'vl.criteria.DUPLICATE_APPLICATION': 'You have applied for another listing of this unit',
  'vl.introduction.title': 'Show that this listing is real',
  'vl.introduction.description':
    'Verified listings have a badge and get more enquiries. Send us the documents, and we check them.',
  'vl.introduction.next': 'Continue',
  'vl.guidelines.title': 'Documents that we accept',
  'vl.guidelines.agreement': 'The signed estate agency agreement for this property',
  'vl.guidelines.ownership': 'A proof of ownership, such as a tax bill with the address',
  'vl.guidelines.owner': "The owner's written consent, if you have no agreement",
  'vl.guidelines.templates': 'Get the CEA templates',
  'vl.guidelines.templates_link': `${help}/verified-listing-templates`,
  'vl.verification.title': 'Add your documents',
  'vl.verification.submit': 'Submit',
  'vl.declaration.title': 'Your declaration',
  'vl.declaration.description':
    'I declare that these documents are genuine, and that the owner has agreed to my sending them.',
  'vl.declaration.confirm': 'Confirm and submit',
  'vl.declaration.privacy': 'Read our privacy policy',
  'vl.declaration.privacy_link': `${help}/privacy-policy`,
  'vl.success.title': 'We have your documents',
  'vl.success.description': 'We check them within three working days and tell you the result.',
  'vl.success.close': 'Done',
  'vl.upload.choose_document': 'Choose document',
  'vl.upload.choose_photo': 'Choose photo',
  'vl.upload.types': 'Add PDF, JPEG or PNG files',
  'vl.upload.size': 'Up to 10 MB each',
  'vl.upload.unnamed': 'Photo',
  'vl.upload.download': 'Save {name}',
  'vl.upload.delete': 'Delete {name}',
};

import { Config } from '@core/env';

export const verificationTexts = {
  'verified_agent_badge.title': 'Verified',
  'agent_verification_modal.header.license': 'Verify your licence',
  'agent_verification_modal.header.otp': 'Verify your phone number',
  'agent_verification_modal.footer.otp.info1': 'Is this not your number? ',
  'agent_verification_modal.footer.otp.info2': 'Change it in the register',
  'agent_verification_modal.license_step.error.license_invalid':
    "We can't find this licence number. Please check it and try again.",
  'agent_verification_modal.license_step.mobile_placeholder': 'No phone number found',
  'agent_verification_modal.license_step.mobile_section.title': 'Registered phone number',
  'agent_verification_modal.license_step.mobile_section.description':
    'We will send a code to the number in the register of agents.',
  'agent_verification_modal.license_step.mobile_section.loader': 'Looking up your number',
  'agent_verification_progress.title': 'Agent verification',
  'agent_verification_progress.filling_fast': 'Places are filling fast',
  'agent_verification_progress.full': 'No places left for now',
  'agent_verification_progress.ekyc-pending.title': 'Verify your identity',
  'agent_verification_progress.ekyc-pending.status': 'To do',
  'agent_verification_progress.ekyc-pending.description':
    'Have your identity document at hand. It takes a few minutes.',
  'agent_verification_progress.ekyc-pending.button': 'Verify now',
  'agent_verification_progress.ekyc-active.title': 'Verify your identity',
  'agent_verification_progress.ekyc-active.status': 'Done',
  'agent_verification_progress.ekyc-active.description': 'We know who you are.',
  'agent_verification_progress.license-pending.title': 'Verify your licence',
  'agent_verification_progress.license-pending.status': 'Next',
  'agent_verification_progress.license-pending.description':
    'You can do this once your identity is verified.',
  'agent_verification_progress.license-ready.title': 'Verify your licence',
  'agent_verification_progress.license-ready.status': 'To do',
  'agent_verification_progress.license-ready.description':
    'We compare your licence with the register of agents.',
  'agent_verification_progress.license-ready.button': 'Verify licence',
  'agent_verification_progress.license-rejected.title': 'Verify your licence',
  'agent_verification_progress.license-rejected.status': 'Rejected',
  'agent_verification_progress.license-rejected.description':
    'We could not verify your licence. Please check its number.',
  'agent_verification_progress.license-rejected.button': 'Try again',
  'vl.document.upload.max': 'You can upload up to {max} documents.',
  'vl.document.upload.error': 'This document could not be uploaded. Please try again.',
  'vl.document.unsupported.file.type': "This type of file can't be used.",
  'vl.file.size.exceeds.limit': 'This file is larger than {maxLimit}.',
  /** The register of agents, where a phone number can be changed. */
  'agent_verification_modal.footer.lpeph.link': Config.ORIGINS['agent-registry'],
  'agent_verification_modal.license_step.title': 'Is this licence yours?',
  'agent_verification_modal.license_step.description':
    'We compare it with the register of agents and send a code to the phone that stands there.',
  'agent_verification_modal.license_step.profile': 'This profile gets the badge',
  'agent_verification_modal.license_step.type': 'Type of licence',
  'agent_verification_modal.license_step.type_placeholder': 'Choose a type',
  'agent_verification_modal.license_step.number': 'Licence number',
  'agent_verification_modal.license_step.send_code': 'Send code',
  'agent_verification_modal.license_step.retry': 'Try again',
  'agent_verification_modal.license_step.error.general':
    "We can't reach the register right now. Please try again.",
  'agent_verification_modal.license_step.warning.expired':
    'This licence has expired. If you have renewed it, we can look at it ourselves.',
  'agent_verification_modal.license_step.warning.rejected':
    'The register did not confirm this licence for you. If you think this is a mistake, we can look at it ourselves.',
  'agent_verification_modal.license_step.warning.withoutPhone':
    'For this type of licence we can not send a code. We can look at it ourselves.',
  'agent_verification_modal.license_step.appeal.button': 'Ask for a review',
  'agent_verification_modal.license_step.appeal.done':
    'We have your request and will answer by e-mail.',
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
  'agent_verification_progress.ekyc-pending.highlight': 'Required for the badge',
  'agent_verification_progress.license-ready.highlight': 'The last step',
  'agent_verification_progress.ekyc.tooltip':
    'We compare your identity document with a photo of you. Only the result is kept.',
  'agent_verification_progress.ekyc.tooltip_label': 'About the identity check',
};

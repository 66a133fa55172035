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
};

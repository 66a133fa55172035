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
  'vl.document.upload.max': 'You can upload up to {max} documents.',
  'vl.document.upload.error': 'This document could not be uploaded. Please try again.',
  'vl.document.unsupported.file.type': "This type of file can't be used.",
  'vl.file.size.exceeds.limit': 'This file is larger than {maxLimit}.',
  /** The register of agents, where a phone number can be changed. */
  'agent_verification_modal.footer.lpeph.link': Config.ORIGINS['agent-registry'],
};

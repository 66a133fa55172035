export const en = {
  optional: 'optional',
  yes: 'Yes',
  no: 'No',
  yes_no_error: 'Answer yes or no',
  whole_number_hint: 'Whole numbers only: the rest is left out.',
  text_input_placeholder: 'Enter the {{text}}',
  unchecked_error: 'This could not be checked. Go on when you are online again.',
  check_failed_error: 'This could not be checked. Try again in a moment.',
  stepper_less: 'Less: {{label}}',
  stepper_more: 'More: {{label}}',
};

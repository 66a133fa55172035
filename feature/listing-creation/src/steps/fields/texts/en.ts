export const en = {
  optional: 'optional',
  yes: 'Yes',
  no: 'No',
  text_input_placeholder: 'Enter the {{text}}',
  stepper_less: 'Less: {{label}}',
  stepper_more: 'More: {{label}}',
};

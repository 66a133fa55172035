export const en = {
  skills: 'Skills',
  skills_empty: 'Show clients what you are good at.',
  select_up_to: 'Select up to {{max}}',
  specialisations: 'Specialisations',
  specialisations_empty: 'Say which kinds of property and service you offer.',
};

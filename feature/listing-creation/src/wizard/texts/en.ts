export const en = {
  create_new_listing: 'New listing',

  exit: 'Save and exit',
  exit_title: 'Save changes?',
  exit_description: 'What you have entered is lost unless you save it.',
  exit_description_live: 'This listing is online. What you save shows there at once.',
  exit_incomplete_title: 'This listing cannot be saved yet',
  exit_incomplete_description:
    'Still to do: {{steps}}. What you have entered is lost if you leave now.',
  exit_unchecked_title: 'This listing could not be checked',
  exit_unchecked_description: 'Your changes are still here. They are lost if you leave now.',
  exit_stay: 'Keep editing',
  exit_save: 'Save and leave',
  exit_without_saving: 'Leave without saving',
  saved_as_draft: 'Saved as a draft',

  editCrossListedListingModal_title: 'This listing is on {{market}}, too',
  editCrossListedListingModal_description:
    'What you change here changes the listing on {{market}}, too. Only its headline and description there stay as they are.',
  editCrossListedListingModal_primaryButton: 'Got it',
};

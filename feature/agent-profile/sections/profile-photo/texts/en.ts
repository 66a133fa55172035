/**
 * Holds the English words of the photo and frame screens by key; {{licences}} marks where the
 * licences are put in.
 */
export const en = {
  edit_profile_photo_title: 'Profile photo',
  edit_profile_photo_frame: 'Frame',
  edit_profile_frame_title: 'Choose a frame',
  edit_profile_frame_default_frame_title: 'No frame',
  edit_profile_frame_teal_frame_title: 'Teal',
  edit_profile_frame_call_now_frame_title: 'Call now',
  delete_profile_photo_question: 'Delete your profile photo?',
  apply: 'Apply',
  profile_verified: 'Verified agent',
  profile_licences: 'Licence {{licences}}',
};

/*
 * Reports presses on the profile photo and on its options to the profile tracker, under fixed
 * event names.
 */
import { useProfileTracker } from '../../useProfileTracker';

/** What the agent does with the profile photo. */
export const ButtonVariant = {
  UploadFromGallery: 'upload_from_gallery',
  Delete: 'delete',
  ViewAndEdit: 'view_and_edit',
  Crop: 'crop',
} as const;
type ButtonVariant = (typeof ButtonVariant)[keyof typeof ButtonVariant];

export function useTrackingEditProfilePhoto() {
  const track = useProfileTracker();
  return {
    trackEditProfilePhoto: () => track('click_update_profile_photo'),
    // Without a button the event is sent with undefined in place of its parameters.
    trackEditProfilePhotoOption: ({ button }: { button?: ButtonVariant } = {}) =>
      track('click_update_profile_photo_option', button && { button }),
  };
}

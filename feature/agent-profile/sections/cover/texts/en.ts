export const en = {
  crop: 'Crop',
  delete: 'Delete',
  discard: 'Discard',
  discard_crop_question: 'Leave without cropping?',
  upload_photo: 'New photo',
  upload_photo_error: 'This photo cannot be used',
  upload_photo_file_type_error: 'Please choose a JPG or PNG photo.',
  upload_photo_file_size_error: 'Please choose a photo of up to 10 MB',
  delete_photo_error: 'This could not be deleted',
};

export { EditProfileFrame } from './EditProfileFrame';
export { EditProfilePhoto } from './EditProfilePhoto';
export { ProfileDetails } from './ProfileDetails';

// What the page and the navigator take from the sections, each of which has a folder here.

export { CropImageScreen } from '@feature/agent-profile/media/crop';
export { AboutDetails, EditAboutDetails } from './about';
export { ActiveListingsDetails, ActiveListingsMapScreen } from './active-listings';
export { AwardsDetails, AwardsScreen } from './awards';
export {
  AddBackgroundVideo,
  CoverMediaScreen,
  CoverMediaSection,
  ImagePreview,
  SlideshowPreview,
  VideoPreview,
} from './cover';
export { CreateEvent, EventDetails, SelectListing } from './events';
export { AddFeedback, Feedback } from './feedback';
export {
  ContentMediaGuidelines,
  ContentMediaGuidelinesLink,
  TermsAndConditions,
} from './guidelines';
export { EditHighlightedListings, HighlightedListingsDetails } from './highlighted-listings';
export { EditJobTitle } from './job-title';
export { EditLanguages } from './languages';
export { EditOperatesIn, OperatesInDetails } from './operates-in';
export { PackUpgrade, PackUpgradeScreen } from './pack-upgrade';
export { CreatePost, PostScreen, PostsDetails } from './posts';
export { EditProfileFrame, EditProfilePhoto, ProfileDetails } from './profile-photo';
export { EditFeaturedReview, FeaturedReviewSection } from './reviews';
export { Vendaro } from './seller-pitch';
export {
  EditSkills,
  EditSpecialisationsDetails,
  SkillsDetails,
  SpecialisationsDetails,
} from './skills';
export { TransactionDetails, TransactionScreen } from './transactions';

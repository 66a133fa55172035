export const EDIT_LISTING = 'EditListing';
export const EDIT_LISTING_TABS = 'EditListingTabs';
export const EDIT_LISTING_LOCATION = 'EditListingLocation';
export const EDIT_LISTING_DETAILS = 'EditListingDetails';
export const EDIT_LISTING_MEDIA = 'EditListingMedia';
export const EDIT_LISTING_SUMMARY = 'EditListingSummary';
export const REQUEST_REVIEW = 'RequestReview';
export const EMBED_VIDEO = 'EmbedVideo';
export const TEXT_ENTRY = 'TextEntry';
export const MEDIA_CAPTION = 'MediaCaption';
export const MEDIA_GALLERY = 'MediaGallery';
export const FLOORPLAN_GALLERY = 'FloorplanGallery';
/** The albums of the phone; one of them opens in the gallery. */
export const MEDIA_ALBUMS = 'MediaAlbums';
export const EDIT_PHOTO = 'EditPhoto';
export const EMBED_GUIDE = 'EmbedGuide';
export const MANAGE_LIBRARY = 'ManageLibrary';
export const FLOORPLAN_LIBRARY = 'FloorplanLibrary';

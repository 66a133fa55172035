/** Books a product for a listing, and changes one that runs. */
export const AD_PRODUCT = 'AdProduct';
export const AUTO_REPOST = 'AutoRepost';
export const AUTO_REPOST_CONFIRM = 'AutoRepostConfirm';
export const BULK_ACTION_REPOST = 'BulkActionRepost';
export const BULK_ACTION_REPOST_SELECT_LISTINGS = 'BulkActionRepostSelectListings';
export const BULK_ACTION_REPOST_RESULT = 'BulkActionRepostResult';
/** The shared listing creation navigates here by this very name. */
export const UPSELL_SCREEN = 'UpsellScreen';
export const UPSELL_SUCCESS_SCREEN = 'UpsellSuccessScreen';
export const GOODBYE_LUMENO = 'GoodbyeLumeno';
export const INTRODUCING_ZIPPON_PRO = 'IntroducingZipponPro';
export const ZIPPON_ONBOARDING = 'ZipponOnboarding';

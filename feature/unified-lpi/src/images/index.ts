export { default as FallbackCoverImage } from './fallback.jpg';
export { default as promotedListing } from './promoted-listing.jpg';
export { default as zipponProZipponBoostRepost } from './zippon-pro-zippon-boost-repost.jpg';

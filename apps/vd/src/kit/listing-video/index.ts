export { ListingVideo, type ListingVideoProps } from './ListingVideo';

export { CoverMediaSection } from './CoverMediaSection';
export { ImagePreviewScreen as ImagePreview } from './editing/ImagePreviewScreen';
export { SlideshowPreviewScreen as SlideshowPreview } from './slideshow/SlideshowPreviewScreen';
export { AddBackgroundVideo } from './video/AddBackgroundVideo';
export { VideoPreviewScreen as VideoPreview } from './video/VideoPreviewScreen';
export { CoverMediaScreen } from './viewer/CoverMediaScreen';

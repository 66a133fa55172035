export { fetchLinkPreview } from './fetchLinkPreview';
export type { LinkPreview } from './readLinkPreview';

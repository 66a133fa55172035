export type { Campaign } from './campaign/Campaign';
export { getCampaignFromURL } from './campaign/getCampaignFromURL';
export { UTMProvider, useUtmCampaign } from './campaign/UTMProvider';
export { createLinkHandlers } from './createLinkHandlers';
export { isPortalAddress } from './isPortalAddress';
export type { LinkShell } from './LinkShell';
export { parseUrlParameters } from './parseUrlParameters';
export { readQuery } from './readQuery';

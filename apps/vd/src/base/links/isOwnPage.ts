import {
  billingReceiptsV2,
  commercialWebHostUrl,
  insightsDashboardUrl,
  leadManagementHelpUrl,
  webDeskoraHostUrl,
  webHostUrl,
} from '@vd/base/endpoints/urls';
import { isPortalAddress } from './isPortalAddress';
import { originOf } from './originOf';

const pagesOfOurs = [
  webHostUrl,
  commercialWebHostUrl,
  webDeskoraHostUrl,
  insightsDashboardUrl,
  billingReceiptsV2,
  leadManagementHelpUrl,
];

/**
 * A page in the app can drive it by messages and shows no address. A link from outside may therefore
 * open our own pages only.
 */
export const isOwnPage = (address: string) => {
  const origin = originOf(address);
  return (
    /^https?:/.test(origin ?? '') &&
    (isPortalAddress(address) || pagesOfOurs.some((page) => originOf(page()) === origin))
  );
};

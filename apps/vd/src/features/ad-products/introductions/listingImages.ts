import type { Country } from '@vd/base/constants/markets';
import { Platform } from '@vd/base/theme/Platform';
import * as pictures from './pictures';

const singapore = {
  desktop: {
    lumeno: pictures.SGListingDesktop,
    regular: pictures.SGListingRegularDesktop,
  },
  mobile: { lumeno: pictures.SGListingMobile, regular: pictures.SGListingRegularMobile },
};

/** A listing among the results of a search, with Lumeno and without. */
export const listingImageConfig = {
  sg: singapore,
  my: singapore,
  th: {
    desktop: {
      lumeno: pictures.THLumenoListingDesktop,
      regular: pictures.THRegularListingDesktop,
    },
    mobile: { lumeno: pictures.THLumenoListingMobile, regular: pictures.THRegularListingMobile },
  },
};

export const getListingImage = (market: Country, kind: 'lumeno' | 'regular', isDesktop: boolean) =>
  listingImageConfig[market][isDesktop ? 'desktop' : 'mobile'][kind];

/** The same with Zippon and without, on a desktop first. */
const zipponImages = {
  sg: [pictures.SGZipponDesktop, pictures.SGZipponMobile],
  my: [pictures.MYZipponDesktop, pictures.MYZipponMobile],
  th: [pictures.THZipponDesktop, pictures.THZipponMobile],
} as const;
const regularImages = {
  sg: [pictures.SGNonzipponDesktop, pictures.SGNonzipponMobile],
  my: [pictures.MYNonzipponDesktop, pictures.MYNonzipponMobile],
  th: [pictures.THNonzipponDesktop, pictures.THNonzipponMobile],
} as const;

export const getZipponImage = (market: Country, isDesktop = false) =>
  zipponImages[market][isDesktop ? 0 : 1];

export const getRegularImage = (market: Country, isDesktop = false) =>
  regularImages[market][isDesktop ? 0 : 1];

// In points, as wide as the phone allows.
export const IMAGE_WIDTH = Math.min(Platform.deviceWidth - 30, 384);
export const DESKTOP_ZIPPON_LISTING_IMAGE_HEIGHT = (IMAGE_WIDTH * 402) / 337;
export const ZIPPON_LISTING_IMAGE_HEIGHT = (IMAGE_WIDTH * 1833) / 1039;
export const DESKTOP_REGULAR_ZIPPON_LISTING_IMAGE_HEIGHT = (IMAGE_WIDTH * 134) / 337;
export const REGULAR_ZIPPON_LISTING_IMAGE_HEIGHT = (IMAGE_WIDTH * 1932) / 1384;

import { ofMarket } from '@vd/base/constants/markets';
import { RED, TEAL } from '@vd/kit/artwork/pictures/scenery';
import {
  agent,
  carousel,
  details,
  headline,
  photo,
  price,
  row,
  TILE_WIDTH,
  tile,
  topOfResults,
} from './tile';

const [SG, MY, TH] = ['S$ 1,250,000', 'RM 980,000', '฿ 6,900,000'];
/** Singapore and Malaysia share some pictures, but no currency. */
const SHARED = ofMarket({ sg: SG, my: MY, th: TH });

// As high as the places that are kept for them.
const zipponDesktop = (amount: string) =>
  tile((TILE_WIDTH * 402) / 337, [carousel(188), headline, price(amount), details(3), agent], TEAL);
const zipponMobile = (amount: string) =>
  tile(
    (TILE_WIDTH * 1833) / 1039,
    [carousel(300), headline, price(amount), details(6), agent],
    TEAL,
  );
const plainDesktop = (amount: string) => tile((TILE_WIDTH * 134) / 337, [row(amount)]);
const plainMobile = (amount: string) =>
  tile((TILE_WIDTH * 1932) / 1384, [photo(250), price(amount), details(8)]);
const lumenoDesktop = (amount: string) =>
  tile(330, [carousel(150), price(amount), details(3), agent], RED);
const lumenoMobile = (amount: string) =>
  tile(500, [carousel(250), headline, price(amount), details(4), agent], RED);

// What a listing gains by a product.
const withHeadline = tile(190, [photo(112), headline, price(SHARED)]);
const withCarousel = tile(190, [carousel(190)]);
const withBorder = tile(190, [photo(112), price(SHARED), details(1)], RED);
const withAgent = tile(190, [photo(126), agent]);

export const SGHeadline = withHeadline;
export const SGSearch = topOfResults;
export const SGCarousel = withCarousel;
export const SGLumenoRedBorder = withBorder;
export const SGProfile = withAgent;
export const SGDirectContact = withAgent;
export const THLumenoHighRank = topOfResults;
export const THLumenoBranding = withAgent;
export const THLumenoAdsFree = withCarousel;

export const SGZippon1 = topOfResults;
export const SGZippon2 = withCarousel;
export const SGZippon3 = withAgent;
export const MYZippon1 = topOfResults;
export const MYZippon2 = withCarousel;
export const MYZippon3 = withAgent;
export const THZippon1 = topOfResults;
export const THZippon2 = withCarousel;
export const THZippon3 = withAgent;

export const SGListingDesktop = lumenoDesktop(SHARED);
export const SGListingRegularDesktop = plainDesktop(SHARED);
export const SGListingMobile = lumenoMobile(SHARED);
export const SGListingRegularMobile = plainMobile(SHARED);
export const THLumenoListingDesktop = lumenoDesktop(TH);
export const THRegularListingDesktop = plainDesktop(TH);
export const THLumenoListingMobile = lumenoMobile(TH);
export const THRegularListingMobile = plainMobile(TH);

export const SGZipponDesktop = zipponDesktop(SG);
export const SGZipponMobile = zipponMobile(SG);
export const SGNonzipponDesktop = plainDesktop(SG);
export const SGNonzipponMobile = plainMobile(SG);
export const MYZipponDesktop = zipponDesktop(MY);
export const MYZipponMobile = zipponMobile(MY);
export const MYNonzipponDesktop = plainDesktop(MY);
export const MYNonzipponMobile = plainMobile(MY);
export const THZipponDesktop = zipponDesktop(TH);
export const THZipponMobile = zipponMobile(TH);
export const THNonzipponDesktop = plainDesktop(TH);
export const THNonzipponMobile = plainMobile(TH);

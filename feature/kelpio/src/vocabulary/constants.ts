import { Config } from '@core/env';

const help = Config.ORIGINS['help-web'];

/** The operator's page about the tool, and what agents ask about it. */
export const ABOUT_URL = `${help}/tools/kelpio/`;
export const FAQ_URL = `${help}/help-centre/welcome-to-deskora/tools-to-help-you-win/all-about-kelpio/`;

export const ARROW_ICON_SIZE = 16;
export const BOTTOM_SHEET_SNAP_HEIGHT = 550;
export const NOTIFICATION_AUTO_DISMISS_MS = 5000;

/** The first day of which sales are recorded. */
export const TRNX_MIN_SEARCH_DATE = '1990-01-01';

export const PRICE_OPTIONS = Array.from({ length: 19 }, (_, index) => 100_000 + 50_000 * index);
export const LAND_AREA_OPTIONS = [500, 750, 1000, 1200, 1500];

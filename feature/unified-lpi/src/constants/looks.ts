import { BuildProfile } from '@core/env';
import { type ColorToken, Palette } from '@tessel/theme';

export const BULLET = '•';
export const CURRENCY_PREFIX = BuildProfile.select({
  singapore: 'S$',
  thailand: '฿',
  default: 'RM',
});

export const TOOLTIP_WIDTH = 280;
export const ARROW_SIZE = 8;
export const CARET_SIZE = 12;
export const COACHMARK_ACTION_BTN_TEXT_COLOR: ColorToken = 'text/active/primary';

export const SNAP_HEIGHT = '85%';
export const ONBOARDING_IMAGE_HEIGHT = 320;

export const RECENTER_ICON_SIZE = 20;
export const HOME_ICON_SIZE = 12;
export const BADGE_HEIGHT = 16;
export const BADGE_MIN_WIDTH = 16;
export const NOTCH_HALF_WIDTH = 6;
export const NOTCH_HEIGHT = 6;
/** The map has the same colours in every theme. */
export const RADIUS_STROKE_COLOR = Palette.blue[50];
export const RADIUS_FILL_COLOR = `${Palette.blue[50]}1F`;

export const METERS_PER_DEGREE_LAT = 111_320;
/** A little more than the circle's diameter, so that its outline stays in view. */
export const RADIUS_TO_DELTA = 2.3;

// In milliseconds.
export const REGION_ANIMATION_MS = 400;
export const MARKER_TRACK_MS = 500;
export const MEASURE_RETRY_DELAY_MS = 100;
export const MAX_MEASURE_RETRIES = 10;

export const DATE_SELECTION_FORMAT = 'YYYY-MM-DD';
export const DATE_RANGE_PICKER_HEADER_DATE_FORMAT = 'DD MMM';
export const DATE_RANGE_CALENDAR_HEADER_DISPLAYED_DATE_FORMAT = 'MMMM YYYY';
export const DATE_SELECTED_RANGE_START_FORMAT = 'D MMM';
export const DATE_SELECTED_RANGE_END_FORMAT = 'D MMM YYYY';

export const DATE_RANGE_CALENDAR_HEADER_ARROW_HIT_SLOP = { left: 5, right: 5, top: 5, bottom: 5 };

/** Keys of the weekday captions, Sunday first. */
export const WEEKDAYS_ID_SHORT = [
  'auto_repost.weekday_sunday_short',
  'auto_repost.weekday_monday_short',
  'auto_repost.weekday_tuesday_short',
  'auto_repost.weekday_wednesday_short',
  'auto_repost.weekday_thursday_short',
  'auto_repost.weekday_friday_short',
  'auto_repost.weekday_saturday_short',
] as const;

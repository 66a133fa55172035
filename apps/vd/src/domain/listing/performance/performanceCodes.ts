// In the device's storage, before the agent's id.
export const FEEDBACK_DRAFT = 'feedback_draft_';
export const FEEDBACK_EXIT_COUNT_KEY_PREFIX = 'feedback_exit_count_';

export const lpiDateFormatType = 'D MMM';
export const lpiYearFormatType = 'YYYY';
export const lpiRequestFormatType = 'YYYY-MM-DD';

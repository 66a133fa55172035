/** Raised throughout the app when an enquiry comes in. */
export const NEW_LEAD_EVENT_ID = 'NEW_LEAD';

export const LEAD_DETAILS_ERROR_MESSAGE = { NOT_FOUND: 'lead details not found' } as const;

export const LABEL_NAME_MAX_LENGTH = 15;

export const INITIAL_FETCH_INFO = { loading: false, loaded: false, error: null };

/** Given to the bar of a sheet, which then handles a touch that starts on it by itself. */
export const ON_START_SHOULD_SET_RESPONDER_FOR_TOOLBAR = () => true;

/** What a line of a stack trace tells a log: which function failed, and where it stands. */
export const handleErrorStack = (frame = '') => {
  const [, action = '', message = frame.trim()] =
    /^\s*(?:at )?(?:async )?([^\s@(]*)(?: \(|@)(.*?)\)?$/.exec(frame) ?? [];
  return { action, message, request: '', response: '' };
};

/** What a line of a stack trace tells a log: which function failed, if it has a name, and where it stands. */
export const handleErrorStack = (frame = '') => {
  const [, action = '', message = ''] =
    /^\s*(?:at )?(?:async )?(?:([^@(/]+?)(?: \(|@))?(.*?)\)?$/.exec(frame) ?? [];
  return { action, message, request: '', response: '' };
};

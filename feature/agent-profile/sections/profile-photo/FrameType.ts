/** What surrounds the profile photo. The values are part of text keys. */
export const FrameType = { Default: 'default', Teal: 'teal', CallNow: 'call_now' } as const;
export type FrameType = (typeof FrameType)[keyof typeof FrameType];

import type { ValueOf } from '@vd/base/constants/ValueOf';

/** What the help balloon of the list reminds the agent of. */
export const MessageType = {
  LastReposted: 'LAST_REPOSTED',
  LastBoosted: 'LAST_BOOSTED',
  LastLumenoed: 'LAST_LUMENOED',
} as const;
export type MessageType = ValueOf<typeof MessageType>;

// The words of the agent-feedback service.

export const ApprovalStatus = { Approved: 'APPROVED', Rejected: 'REJECTED' } as const;

export const ChallengeStatus = {
  Pending: 'PENDING',
  Overruled: 'OVERRULED',
  Sustained: 'SUSTAINED',
} as const;

/** Also part of the keys of texts. */
export const MessageType = { Reply: 'reply', Appeal: 'appeal' } as const;
export type MessageType = (typeof MessageType)[keyof typeof MessageType];

export const FilterStatus = {
  All: 'APPROVED, REJECTED, CHALLENGED, SUSTAINED, OVERRULED',
  Appealed: 'CHALLENGED, SUSTAINED, OVERRULED',
} as const;
export type FilterStatus = (typeof FilterStatus)[keyof typeof FilterStatus];

import type { ValueOf } from '@vd/base/constants/ValueOf';

/** What the platform asks the agent about a listing that may no longer be available (NLA). */
export const PromptType = {
  NlaWarningPrompt: 'NLA_WARNING_PROMPT',
  NlaConfirmedPrompt: 'NLA_CONFIRMED_PROMPT',
  InOfferPrompt: 'IN_OFFER_PROMPT',
  None: 'NONE',
} as const;
export type PromptType = ValueOf<typeof PromptType>;

/** Who raised the question. */
export const PromptSource = { Internal: 'INTERNAL', Organic: 'ORGANIC' } as const;
export type PromptSource = ValueOf<typeof PromptSource>;

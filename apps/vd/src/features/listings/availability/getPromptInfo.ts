import {
  PROMPT_LOCALE_KEY_MAP,
  type PromptInfo,
} from '@vd/domain/listing/facts/getPromptLocaleKey';
import type { ManagedListing } from '@vd/domain/listing/ManagedListing';
import { PromptType } from '@vd/domain/listing/PromptType';

/** What the platform asks about a listing; the type `None` when it asks nothing that is known here. */
export const getPromptInfo = (listing?: Pick<ManagedListing, 'promptInfo'>): PromptInfo => {
  const { type = PromptType.None } = listing?.promptInfo ?? {};
  return { ...listing?.promptInfo, type: type in PROMPT_LOCALE_KEY_MAP ? type : PromptType.None };
};

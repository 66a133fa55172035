import { type ManagedListing, PromptType } from '../model';
import type { PromptInfo } from './getPromptLocaleKey';

/** What the platform asks about a listing; the type `None` when it asks nothing. */
export const getPromptInfo = (listing?: Pick<ManagedListing, 'promptInfo'>): PromptInfo => ({
  ...listing?.promptInfo,
  type: listing?.promptInfo?.type ?? PromptType.None,
});

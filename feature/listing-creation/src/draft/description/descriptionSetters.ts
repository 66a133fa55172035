/*
 * Writes the headline, description and reference note of a draft. For the first two, isPrimary
 * picks the operation on the listings as well as the language and brand that go with the text, and
 * the build profile decides that pair.
 */
import { BuildProfile, type BuildProfileId } from '@core/env';
import { getMarketplaceOrder } from '../../data/portals';
import { setterOf } from '../state/setterOf';
import { writerOf } from '../state/writerOf';

interface Side {
  id: string;
  isPrimary?: boolean;
}

/** Thai agents write in Thai first, then in English; others for their own brand, then for the other. */
function languageAndBrandOf(isPrimary: boolean, buildProfile: BuildProfileId) {
  const [own, counterpart] = getMarketplaceOrder(buildProfile);
  // In Thailand both texts belong to the agent's own brand and differ by language: primary gives
  // 'th' and own, secondary 'en' and own. Elsewhere both are 'en' and the brand differs.
  if (buildProfile === BuildProfile.Thailand) return [isPrimary ? 'th' : 'en', own] as const;
  return ['en', isPrimary ? own : counterpart] as const;
}

export const SetHeadlineUseCase = writerOf(
  (id: string, headline: string): Side & { headline: string } => ({ id, headline }),
  (listings, { id, headline, isPrimary = true }, buildProfile) => {
    // A caller that leaves out isPrimary writes the primary headline.
    const operation = isPrimary ? 'updatePrimaryHeadlineText' : 'updateSecondaryHeadlineText';
    return listings[operation](id, headline, ...languageAndBrandOf(isPrimary, buildProfile));
  },
);
export const SetDescriptionUseCase = writerOf(
  (id: string, description: string): Side & { description: string } => ({ id, description }),
  (listings, { id, description, isPrimary = true }, buildProfile) => {
    const operation = isPrimary ? 'updatePrimaryDescriptionText' : 'updateSecondaryDescriptionText';
    return listings[operation](id, description, ...languageAndBrandOf(isPrimary, buildProfile));
  },
);
export const SetReferenceNoteUseCase = setterOf('note', 'updateReferenceNote');

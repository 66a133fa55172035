import { t } from '@core/i18n';
import { tell } from '@core/notices';
import { atom, type Getter } from 'jotai';
import { flowAtom } from '../../base/flowAtom';
import { hasSameTexts } from '../../data/payload/rewrittenTexts';
import { activeBrandTabAtom } from '../../draft/description/brandTabs';
import { BRAND_LABEL_KEY } from '../../draft/description/constants';
import { nextActionAtom } from '../../draft/description/descriptionStep';
import { listingAtom } from '../../draft/listingAtoms';
import { savedListingAtom } from '../../draft/savedListingAtom';
import type { GoOn } from '../../draft/state/nextOf';
import { ListingCreationTranslation } from '../../ListingCreationTranslation';

const hasToldAtom = flowAtom(false);

/** The way on, with a word to who has changed the own texts alone: the other portal keeps its texts. */
export const nextWithNoteAtom = atom(null, (get, set, goOn?: GoOn) => {
  function goOnWithNote() {
    if (!get(hasToldAtom) && hasLeftOtherTexts(get)) {
      set(hasToldAtom, true);
      const ns = ListingCreationTranslation.namespace;
      const market = t(BRAND_LABEL_KEY[get(activeBrandTabAtom).counterpartBrand], { ns });
      tell({ text: t('other_portal_texts', { market, ns }) });
    }
    goOn?.();
  }
  set(nextActionAtom, goOnWithNote);
});

/** Before the first save, AI writes the texts for the other portal anew. */
function hasLeftOtherTexts(get: Getter) {
  const draft = get(listingAtom);
  const saved = get(savedListingAtom)?.draft;
  return (
    draft?.listingId &&
    saved &&
    get(activeBrandTabAtom).isBrandTabVisible &&
    !hasSameTexts(saved, draft, 'primary') &&
    hasSameTexts(saved, draft, 'secondary')
  );
}

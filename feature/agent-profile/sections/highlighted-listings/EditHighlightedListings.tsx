import { useAtomValue, useSetAtom } from 'jotai';
import { useState } from 'react';
import { Editor } from '../../kit/edit-screen/Editor';
import { useAgentsTranslation } from '../../useAgentsTranslation';
import {
  getAllActiveListingsActionAtom,
  highlightedListingsAtom,
  updateHighlightedListingsActionAtom,
} from './highlightedListingsAtoms';
import { ListingChoice } from './ListingChoice';
import { ListingPages, useListingPages } from './ListingPages';

/** Chooses the listings that stand out on the profile. */
export function EditHighlightedListings() {
  const translate = useAgentsTranslation();
  const save = useSetAtom(updateHighlightedListingsActionAtom);
  const highlighted = useAtomValue(highlightedListingsAtom);
  const [listingIds, setListingIds] = useState(() => (highlighted ?? []).map(({ id }) => id));
  const pages = useListingPages(
    useSetAtom(getAllActiveListingsActionAtom),
    translate('edit_highlighted_listings_error'),
  );

  const toggle = (id: number) =>
    setListingIds((ids) => (ids.includes(id) ? ids.filter((other) => other !== id) : [...ids, id]));

  return (
    <Editor
      title={translate('highlighted_listings')}
      save={() => save({ listingIds })}
      isSaveDisabled={pages.entries.length === 0}
      isContentScrollable={false}
    >
      <ListingPages
        pages={pages}
        extraData={listingIds}
        renderListing={(listing) => (
          <ListingChoice
            listing={listing}
            isChosen={listingIds.includes(listing.id)}
            onToggle={() => toggle(listing.id)}
          />
        )}
      />
    </Editor>
  );
}

/*
 * Lists the present choice first and the active listings after it, as their pages arrive, each
 * with a checkbox. Ticks change only a local list of ids, which is also the draft given to the
 * editor; the save action gets the whole list, not the changes.
 */
import type { ListingCard } from '@core/services/marketplace-bff';
import { ListingPages, useListingPages } from '@feature/agent-profile/kit/listings/ListingPages';
import { ListingSummary } from '@feature/agent-profile/kit/listings/ListingSummary';
import { Checkbox } from '@tessel/selection';
import { useAtomValue, useSetAtom } from 'jotai';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Editor } from '../../kit/edit-screen/Editor';
import { useAgentsTranslation } from '../../useAgentsTranslation';
import {
  getAllActiveListingsActionAtom,
  highlightedListingsAtom,
  updateHighlightedListingsActionAtom,
} from './highlightedListingsAtoms';

/** Chooses the listings that stand out on the profile. */
export function EditHighlightedListings() {
  const translate = useAgentsTranslation();
  const save = useSetAtom(updateHighlightedListingsActionAtom);
  const present = useAtomValue(highlightedListingsAtom) ?? [];
  // Also one that has been sold since: it is no active listing any more, and can be taken off here.
  const [highlighted] = useState(present);
  // The order of the ids is kept and saved. Taking 1 out of [1, 2] and ticking it again gives [2,
  // 1].
  const [listingIds, setListingIds] = useState(() => highlighted.map(({ id }) => id));
  const active = useListingPages(
    useSetAtom(getAllActiveListingsActionAtom),
    translate('edit_highlighted_listings_error'),
  );
  // A highlighted listing that is still active comes with the pages too, and would stand there
  // twice. With 5 and 7 highlighted and 7 and 9 active, the list is 5, 7, 9.
  const others = active.items.filter(({ id }) => highlighted.every((one) => one.id !== id));
  const pages = { ...active, items: [...highlighted, ...others] };

  // Works on the latest ids and not on those of the last render, so quick presses do not undo each
  // other.
  const toggle = (id: number) =>
    setListingIds((ids) => (ids.includes(id) ? ids.filter((other) => other !== id) : [...ids, id]));

  return (
    <Editor
      title={translate('highlighted_listings')}
      save={() => save({ listingIds })}
      draft={listingIds}
      isSaveDisabled={pages.items.length === 0}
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

interface ListingChoiceProps {
  listing: ListingCard;
  isChosen: boolean;
  onToggle: () => void;
}

/**
 * Keeps no state of its own: the tick follows the ids of the editor, and a press only reports
 * back.
 */
const ListingChoice = ({ listing, isChosen, onToggle }: ListingChoiceProps) => (
  <Checkbox
    checked={isChosen}
    onCheckedChange={onToggle}
    testID={`checkbox-${listing.id}`}
    style={styles.checkbox}
  >
    <ListingSummary {...listing} />
  </Checkbox>
);

const styles = StyleSheet.create({ checkbox: { paddingHorizontal: 0 } });

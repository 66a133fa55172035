import { RetryNotice } from '@core/result-ui';
import type { ListingCard } from '@core/services/marketplace-bff';
import { Spinner } from '@tessel/spinner';
import { Text } from '@tessel/text';
import { useAtomValue, useSetAtom } from 'jotai';
import { useState } from 'react';
import { FlatList } from 'react-native';
import { Editor } from '../../kit/edit-screen/Editor';
import { useToast } from '../../kit/toast/useToast';
import { usePages } from '../../kit/usePages';
import { useAgentsTranslation } from '../../useAgentsTranslation';
import {
  getAllActiveListingsActionAtom,
  highlightedListingsAtom,
  updateHighlightedListingsActionAtom,
} from './highlightedListingsAtoms';
import { ListingChoice } from './ListingChoice';

const pageSize = 20;

/** Chooses the listings that stand out on the profile. */
export function EditHighlightedListings() {
  const translate = useAgentsTranslation();
  const { showError } = useToast();
  const fetchPage = useSetAtom(getAllActiveListingsActionAtom);
  const save = useSetAtom(updateHighlightedListingsActionAtom);
  const highlighted = useAtomValue(highlightedListingsAtom);
  const [listingIds, setListingIds] = useState(() => (highlighted ?? []).map(({ id }) => id));
  const { entries, state, loadMore } = usePages<ListingCard>(
    ({ number }) => fetchPage({ isCommercial: false, page: number, limit: pageSize }),
    () =>
      showError({
        title: translate('edit_highlighted_listings_error'),
        message: translate('something_went_wrong'),
      }),
  );

  const toggle = (id: number) =>
    setListingIds((ids) => (ids.includes(id) ? ids.filter((other) => other !== id) : [...ids, id]));

  return (
    <Editor
      title={translate('highlighted_listings')}
      save={() => save({ listingIds })}
      isSaveDisabled={entries.length === 0}
      isContentScrollable={false}
    >
      {state === 'failed' && entries.length === 0 ? (
        <RetryNotice
          title={translate('edit_highlighted_listings_error')}
          description={translate('something_went_wrong')}
          retryText={translate('retry')}
          onRetry={loadMore}
        />
      ) : (
        <FlatList
          data={entries}
          extraData={listingIds}
          keyExtractor={({ id }) => String(id)}
          onEndReached={loadMore}
          renderItem={({ item }) => (
            <ListingChoice
              listing={item}
              isChosen={listingIds.includes(item.id)}
              onToggle={() => toggle(item.id)}
            />
          )}
          ListEmptyComponent={
            state === 'ready' ? (
              <Text typography="body/s">{translate('highlighted_listings_nothing')}</Text>
            ) : null
          }
          ListFooterComponent={state === 'loading' ? <Spinner /> : null}
        />
      )}
    </Editor>
  );
}

import type { SearchParams } from '@core/http';
import { RetryNotice } from '@core/result-ui';
import type { ListingCard } from '@core/services/marketplace-bff';
import type { Outcome } from '@core/usecase';
import { useAgentsTranslation } from '@feature/agent-profile/useAgentsTranslation';
import { Spinner } from '@tessel/spinner';
import { Text } from '@tessel/text';
import type { ReactElement } from 'react';
import { FlatList } from 'react-native';
import { useToast } from '../toast/useToast';
import { usePages } from '../usePages';

const pageSize = 20;

/** The agent's active listings of every kind, page by page. */
export function useListingPages(
  fetch: (query: SearchParams) => Promise<Outcome<ListingCard[]> | undefined>,
  errorTitle: string,
) {
  const translate = useAgentsTranslation();
  const { showError } = useToast();
  const pages = usePages<ListingCard>(
    ({ number }) => fetch({ isCommercial: false, page: number, limit: pageSize }),
    () => showError({ title: errorTitle, message: translate('something_went_wrong') }),
  );
  return { ...pages, errorTitle };
}

interface Props {
  pages: ReturnType<typeof useListingPages>;
  /** Whatever else the lines depend on. */
  extraData?: unknown;
  renderListing: (listing: ListingCard) => ReactElement;
}

export function ListingPages({
  pages: { entries, state, loadMore, retry, errorTitle },
  extraData,
  renderListing,
}: Props) {
  const translate = useAgentsTranslation();
  if (state === 'failed' && entries.length === 0) {
    return (
      <RetryNotice
        title={errorTitle}
        description={translate('something_went_wrong')}
        retryText={translate('retry')}
        onRetry={retry}
      />
    );
  }
  return (
    <FlatList
      data={entries}
      extraData={extraData}
      keyExtractor={({ id }) => String(id)}
      onEndReached={loadMore}
      renderItem={({ item }) => renderListing(item)}
      ListEmptyComponent={
        state === 'ready' ? (
          <Text typography="body/s">{translate('highlighted_listings_nothing')}</Text>
        ) : null
      }
      ListFooterComponent={state === 'loading' ? <Spinner /> : null}
    />
  );
}

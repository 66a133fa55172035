import type { SearchParams } from '@core/http';
import { success } from '@core/result';
import { PagesFooter, RetryNotice } from '@core/result-ui';
import type { ListingCard } from '@core/services/marketplace-bff';
import { type Outcome, usePages } from '@core/usecase';
import { useAgentsTranslation } from '@feature/agent-profile/useAgentsTranslation';
import { Spinner } from '@tessel/spinner';
import { Text } from '@tessel/text';
import { type ReactElement, useCallback } from 'react';
import { FlatList } from 'react-native';
import { useToast } from '../toast/useToast';

const pageSize = 20;

/** The agent's active listings of every kind, page by page. */
export function useListingPages(
  fetch: (query: SearchParams) => Promise<Outcome<ListingCard[]> | undefined>,
  errorTitle: string,
) {
  const translate = useAgentsTranslation();
  const { showError } = useToast();
  const message = translate('something_went_wrong');
  const loadPage = useCallback(
    async (page: number) => {
      const outcome = await fetch({ isCommercial: false, page, limit: pageSize });
      if (outcome?.status === 'failure') showError({ title: errorTitle, message });
      return outcome?.status === 'success' ? success({ items: outcome.data }) : outcome;
    },
    [fetch, showError, errorTitle, message],
  );
  return { ...usePages(loadPage, ({ id }) => id), errorTitle };
}

interface Props {
  pages: ReturnType<typeof useListingPages>;
  /** Whatever else the lines depend on. */
  extraData?: unknown;
  renderListing: (listing: ListingCard) => ReactElement;
}

export function ListingPages({ pages, extraData, renderListing }: Props) {
  const { items, status, loadMore, retry, errorTitle } = pages;
  const translate = useAgentsTranslation();
  if (status === 'failed' && items.length === 0) {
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
      data={items}
      extraData={extraData}
      keyExtractor={({ id }) => String(id)}
      onEndReached={loadMore}
      renderItem={({ item }) => renderListing(item)}
      ListEmptyComponent={
        status === 'loaded' ? (
          <Text typography="body/s">{translate('highlighted_listings_nothing')}</Text>
        ) : (
          <Spinner />
        )
      }
      ListFooterComponent={<PagesFooter {...pages} retryText={translate('retry')} />}
    />
  );
}

import { RetryNotice } from '@core/result-ui';
import type { Review } from '@core/services/marketplace-bff';
import { Spinner } from '@tessel/spinner';
import { useSetAtom } from 'jotai';
import { useState } from 'react';
import { Editor } from '../../kit/edit-screen/Editor';
import { useToast } from '../../kit/toast/useToast';
import { usePages } from '../../kit/usePages';
import { useAgentsTranslation } from '../../useAgentsTranslation';
import { getFeaturedReviewsActionAtom, updateFeaturedReviewActionAtom } from './reviewAtoms';
import { reviewItemOf } from './reviewItemOf';
import { SelectFeaturedReview } from './SelectFeaturedReview';

/** Chooses the review that stands above all on the profile. */
export function EditFeaturedReview() {
  const translate = useAgentsTranslation();
  const { showError } = useToast();
  const fetchPage = useSetAtom(getFeaturedReviewsActionAtom);
  const save = useSetAtom(updateFeaturedReviewActionAtom);
  const { entries, state, loadMore, retry } = usePages<Review>(
    ({ offset }) => fetchPage({ offset }),
    () => showError({ title: translate('something_went_wrong') }),
  );

  // Once the agent has chosen, a page that brings the present one changes nothing.
  const [chosen, choose] = useState<number>();
  const featured = entries.findIndex(({ isFeatured }) => isFeatured);
  const position = chosen ?? (featured < 0 ? undefined : featured);
  const review = position === undefined ? undefined : entries[position];

  return (
    <Editor
      title={translate('featured_review')}
      save={async () => review && save({ reviewId: review.id })}
      isSaveDisabled={!review}
      isContentScrollable={false}
    >
      {state === 'failed' && entries.length === 0 ? (
        <RetryNotice
          title={translate('reviews_not_loaded')}
          description={translate('something_went_wrong')}
          retryText={translate('retry')}
          onRetry={retry}
        />
      ) : (
        <SelectFeaturedReview
          value={position}
          onValueChange={choose}
          data={entries.map(reviewItemOf)}
          isLoading={state === 'loading'}
          onEndReached={loadMore}
          ListFooterComponent={state === 'loading' ? <Spinner /> : null}
        />
      )}
    </Editor>
  );
}

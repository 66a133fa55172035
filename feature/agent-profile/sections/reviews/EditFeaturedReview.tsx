/*
 * Lets the agent pick one review out of a list that loads page by page, and saves its id. The
 * choice is kept as a position in the loaded items, and the radio buttons use the same positions
 * as their values. Until the agent chooses, the review already featured is the one selected, once
 * its page has come. EditFeaturedReview holds this state, and SelectFeaturedReview draws the list
 * and reports presses.
 */
import { success } from '@core/result';
import { PagesFooter, RetryNotice } from '@core/result-ui';
import type { Review } from '@core/services/marketplace-bff';
import { usePages } from '@core/usecase';
import { Divider } from '@tessel/divider';
import { RadioGroup } from '@tessel/selection';
import { Spinner } from '@tessel/spinner';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useSetAtom } from 'jotai';
import { useCallback, useState } from 'react';
import { FlatList, type FlatListProps, StyleSheet, View } from 'react-native';
import { Editor } from '../../kit/edit-screen/Editor';
import { useToast } from '../../kit/toast/useToast';
import { useAgentsTranslation } from '../../useAgentsTranslation';
import { FeaturedReviewItem, type ReviewItem } from './FeaturedReviewItem';
import { getFeaturedReviewsActionAtom, updateFeaturedReviewActionAtom } from './reviewAtoms';
import { reviewItemOf } from './reviewItemOf';

/** Chooses the review that stands above all on the profile. */
export function EditFeaturedReview() {
  const translate = useAgentsTranslation();
  const { showError } = useToast();
  const fetchPage = useSetAtom(getFeaturedReviewsActionAtom);
  const save = useSetAtom(updateFeaturedReviewActionAtom);
  const errorTitle = translate('something_went_wrong');
  // Kept stable between renders, since usePages is given it; the title is translated outside, so
  // that a plain string is what it depends on.
  const loadPage = useCallback(
    async (_: number, offset: number) => {
      const outcome = await fetchPage({ offset });
      // An undefined outcome shows no message and is handed on as it is.
      if (outcome?.status === 'failure') showError({ title: errorTitle });
      return outcome?.status === 'success' ? success({ items: outcome.data }) : outcome;
    },
    [fetchPage, showError, errorTitle],
  );
  // Reviews are told apart by their id.
  const pages = usePages<Review>(loadPage, ({ id }) => id);
  const { items, status, loadMore, retry } = pages;

  // Once the agent has chosen, a page that brings the present one changes nothing.
  const [chosen, choose] = useState<number>();
  // -1 while no loaded review is the featured one.
  const featured = items.findIndex(({ isFeatured }) => isFeatured);
  // The agent's choice goes first, and ?? keeps a choice of position 0. With nothing chosen and
  // the featured review at position 12, this is undefined until the page that holds it has loaded.
  const position = chosen ?? (featured < 0 ? undefined : featured);
  // A position points at the same review just as long as the items loaded before it keep their
  // order. Undefined here disables saving.
  const review = position === undefined ? undefined : items[position];

  // The notice replaces the list when nothing has loaded at all. If a later page fails, the
  // reviews stay and the footer offers the retry. The draft is the agent's own choice, so the
  // preselected review does not count as one.
  return (
    <Editor
      title={translate('featured_review')}
      save={async () => review && save({ reviewId: review.id })}
      draft={chosen}
      isSaveDisabled={!review}
      isContentScrollable={false}
    >
      {status === 'failed' && items.length === 0 ? (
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
          data={items.map(reviewItemOf)}
          isLoading={status === 'loading'}
          onEndReached={loadMore}
          ListFooterComponent={<PagesFooter {...pages} retryText={translate('retry')} />}
        />
      )}
    </Editor>
  );
}

/**
 * Takes the props of a FlatList except the two set here; the rest, such as the footer and
 * onEndReached, pass straight through. The value also goes in as extraData, because the data alone
 * does not tell the list to draw its rows again when the choice changes.
 */
interface SelectFeaturedReviewProps extends Omit<FlatListProps<ReviewItem>, 'data' | 'renderItem'> {
  /** The position of the chosen review. */
  value?: number;
  onValueChange: (position: number) => void;
  /**
   * When empty, the list shows a spinner while loading and a text otherwise.
   */
  data?: ReviewItem[];
  isLoading?: boolean;
}

/** Reviews of which one is chosen. */
function SelectFeaturedReview({
  value,
  onValueChange,
  data = [],
  isLoading = false,
  ...list
}: SelectFeaturedReviewProps) {
  // Half of it goes above each divider and half below.
  const gap = useTessel().spacing('x5');
  const translate = useAgentsTranslation();
  return (
    <RadioGroup value={value} onValueChange={onValueChange}>
      <FlatList
        {...list}
        data={data}
        extraData={value}
        keyExtractor={({ id }) => String(id)}
        ItemSeparatorComponent={() => <Divider style={{ marginVertical: gap / 2 }} />}
        ListEmptyComponent={
          isLoading ? (
            <Spinner />
          ) : (
            <View style={styles.centre}>
              <Text typography="body/s">{translate('edit_featured_review_empty')}</Text>
            </View>
          )
        }
        renderItem={({ item: review, index }) => (
          <RadioGroup.Radio value={index} style={styles.radio} aria-label={review.title}>
            <FeaturedReviewItem {...review} style={styles.review} />
          </RadioGroup.Radio>
        )}
      />
    </RadioGroup>
  );
}

const styles = StyleSheet.create({
  centre: { alignItems: 'center', padding: 32 },
  radio: { paddingHorizontal: 0 },
  review: { flex: 1 },
});

import { useLocalize } from '@vd/base/locale/useLocalize';
import { NavigationService } from '@vd/base/navigation/NavigationService';
import { AGENT_RATING_REVIEW, MAIN, MAIN_MODALS } from '@vd/base/navigation/routes';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { useStore } from '@vd/domain/useStore';
import { IconDeskora } from '@vd/kit/icon-font/IconDeskora';
import { Text } from '@vd/kit/text/Text';
import { Touchable } from '@vd/kit/touchable/Touchable';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';

export interface RatingEntryViewProps {
  /** Where the agent comes from. */
  entrySource: string;
}

/** The agent's average rating, which leads to the reviews. */
export const RatingEntryView = observer(({ entrySource }: RatingEntryViewProps) => {
  const { ratingEntry } = useTheme();
  const { formatMessage } = useLocalize();
  const { agentRatingReview, profile } = useStore();
  const { fetchReviewOverview, fetchReviewOverviewInfo, agentReviewOverview } = agentRatingReview;
  useEffect(() => void fetchReviewOverview(), [fetchReviewOverview]);

  const isNormal = profile.profileData.webUser?.accountRule?.accountType === 'NORMAL';
  if (!isNormal || fetchReviewOverviewInfo.loading) return null;

  const openReviews = () => {
    agentRatingReview.resetFilter(); // the rating is that of all reviews
    NavigationService.navigate(MAIN_MODALS, {
      screen: MAIN,
      params: { screen: AGENT_RATING_REVIEW, params: { entrySource } },
    });
  };

  const rating = agentReviewOverview?.responseData?.averageRating ?? 0;
  return (
    <Touchable
      id="rating-entry-view"
      aria-label={formatMessage({ id: 'kit.rating' }, { rating })}
      style={ratingEntry.root}
      onPress={openReviews}
    >
      <IconDeskora name={IconDeskora.icons.RatingStar} style={ratingEntry.star} />
      <Text type={Text.types.BodyRegular3}>{rating}</Text>
    </Touchable>
  );
});
RatingEntryView.displayName = 'RatingEntryView';

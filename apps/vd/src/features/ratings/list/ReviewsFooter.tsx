import { Button } from '@vd/kit/button';
import { Loader } from '@vd/kit/loader';
import { Text } from '@vd/kit/text';
import { useStore } from '@vd/shell/hooks';
import { useLocalize } from '@vd/shell/locale';
import { useTheme } from '@vd/shell/theme';
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { RequestReview } from './RequestReview';

/** Ends the list, or tells whether more reviews are on the way or could not be had. */
export const ReviewsFooter = observer(() => {
  const { isLoadMore, isListed, hasFailed, loadMore, reviews } = useStore().agentRatingReview;
  const { reviewsEmpty } = useTheme();
  const { formatMessage } = useLocalize();
  if (!isListed) return null;
  return (
    <>
      {isLoadMore && <Loader style={reviewsEmpty.container} />}
      {!isLoadMore && hasFailed && reviews.length > 0 && (
        <View style={reviewsEmpty.container}>
          <Text type={Text.types.BodyRegular2}>
            {formatMessage({ id: 'agent_rating_review.more_failed' })}
          </Text>
          <Button
            type={Button.types.Bordered}
            title={{ name: formatMessage({ id: 'netinfo.btn.try.again' }) }}
            onPress={loadMore}
          />
        </View>
      )}
      <RequestReview />
    </>
  );
});

import { Text } from '@tessel/text';
import { useAtomValue } from 'jotai';
import { PageSection } from '../../kit/PageSection';
import { Screen } from '../../Screen';
import { agentProfileAtom } from '../../state/profileAtoms';
import { useAgentsTranslation } from '../../useAgentsTranslation';
import { useProfileNavigation } from '../../useProfileNavigation';
import { FeaturedReviewItem } from './FeaturedReviewItem';
import { reviewItemOf } from './reviewItemOf';

/** The review that the agent wants visitors to read first. */
export function FeaturedReviewSection() {
  const translate = useAgentsTranslation();
  const navigation = useProfileNavigation();
  const review = useAtomValue(agentProfileAtom)?.featuredReviews?.[0];
  return (
    <PageSection
      title={translate('featured_review')}
      testID="featured-review"
      editBtnProps={{
        isEmpty: !review,
        onPress: () => navigation.navigate(Screen.EditFeaturedReview),
      }}
    >
      {review ? (
        <FeaturedReviewItem {...reviewItemOf(review)} />
      ) : (
        <Text typography="body/s" color="text/active/secondary">
          {translate('featured_review_none')}
        </Text>
      )}
    </PageSection>
  );
}

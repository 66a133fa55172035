import type { WidgetProps } from '@vd/features/dashboard/widgets/WidgetProps';
import { WidgetSection } from '@vd/features/dashboard/widgets/WidgetSection';
import { Icons } from '@vd/shell/constants/Icons';
import { useIsAgentRatingAvailable } from '@vd/shell/hooks';
import { observer } from 'mobx-react-lite';
import { NewTag } from './NewTag';
import { Reviews, type ReviewsProps } from './Reviews';
import { ShareReviewLink, type ShareReviewLinkProps } from './ShareReviewLink';

type Props = WidgetProps<{
  reviews: ReviewsProps['data'];
  shareReviewLink: ShareReviewLinkProps['data'];
}>;

/** How clients rate the agent, and a link to ask them for more. */
export const AgentRatingReview = observer(({ id, title, data }: Props) => {
  const { showARRNewTag } = useIsAgentRatingAvailable();
  return (
    <WidgetSection id={id} icon={Icons.Star} title={title} action={showARRNewTag && <NewTag />}>
      <Reviews id={id} data={data?.reviews} />
      <ShareReviewLink id={id} data={data?.shareReviewLink} />
    </WidgetSection>
  );
});

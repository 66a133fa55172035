import type { Context } from 'hono';
import { json, query, refuse, requireOwn, signedIn } from '../checks';
import { profilesOf } from '../data/agentProfiles';
import { mediaOf, mediaUrl } from '../data/media';
import type { Env, Routes } from '../World';

const PAGE_SIZE = 6;
const DAY = 24 * 60 * 60_000;

const questions = [
  ['responsiveness', 'Responsiveness', 'How quickly the agent answers calls and messages.'],
  ['knowledge', 'Market knowledge', 'How well the agent knows prices, areas and rules.'],
  ['negotiation', 'Negotiation', 'How well the agent speaks for the client.'],
  ['honesty', 'Honesty', 'How openly the agent tells of the good and the bad.'],
] as const;

interface Feedback {
  recordId: string;
  customerId: number;
  customerName: string;
  receivedTime: number;
  ratings: object[];
  approval: 'APPROVED' | 'REJECTED';
  approvedTime?: number;
  rejectedTime?: number;
  challenge?: 'PENDING' | 'OVERRULED' | 'SUSTAINED';
  challengedTime?: number;
  challengeApprovedTime?: number;
  challengeRejectedTime?: number;
  replies: { reply: string; replyDate: number }[];
  importedReviewMeta?: { agency: { displayName: string } };
}

/** What has become of some reviews, by their places among the agent's. */
const histories: Record<number, (received: number) => Partial<Feedback>> = {
  1: (received) => ({
    replies: [{ reply: 'Thank you! It was a pleasure.', replyDate: received + 3 * DAY }],
  }),
  3: (received) => ({ challenge: 'PENDING', challengedTime: received + 4 * DAY }),
  5: (received) => ({
    approval: 'REJECTED',
    approvedTime: undefined,
    rejectedTime: received + DAY,
  }),
  6: () => ({ importedReviewMeta: { agency: { displayName: 'Harbour & Hill Realty' } } }),
  8: (received) => ({
    challenge: 'OVERRULED',
    challengedTime: received + 2 * DAY,
    challengeRejectedTime: received + 6 * DAY,
  }),
};

const statusOf = ({ approval, challenge }: Feedback) =>
  challenge === 'PENDING' ? 'CHALLENGED' : (challenge ?? approval);

export const routes: Routes = (app, world) => {
  const feedback = new Map(
    [...profilesOf(world)].map(([agentId, { reviews }]) => [
      agentId,
      reviews.map((review, index): Feedback => {
        const receivedTime = Date.parse(review.createdAt);
        return {
          recordId: `${review.id}`,
          customerId: 5001 + index,
          customerName: review.reviewer ?? '',
          receivedTime,
          ratings: [
            { rating: review.overallRating, reviewMessage: review.comment },
            ...questions.map(([identifier, name, description], question) => ({
              identifier,
              name,
              description,
              rating: Math.min(5, review.overallRating + (question % 2)),
            })),
          ],
          approval: 'APPROVED',
          approvedTime: receivedTime + DAY,
          replies: [],
          ...histories[index]?.(receivedTime),
        };
      }),
    ]),
  );

  const own = (c: Context<Env>) => feedback.get(c.var.agent.user.agentId) ?? [];

  function requireMarket(region: string) {
    if (region !== world.settings.COUNTRY.toUpperCase()) {
      throw refuse(403, 'These are not the reviews of your market.');
    }
  }

  function reviewOf(c: Context<Env>) {
    const { reviewId, region } = query(c, 'reviewId', 'region');
    requireMarket(region);
    const review = own(c).find(({ recordId }) => recordId === reviewId);
    if (!review) throw refuse(404, 'No review.');
    return review;
  }

  app.use(signedIn(world));

  app.get('/v1/agent-feedback/agent/reviewOverview', (c) => {
    const { agentId, region } = query(c, 'agentId', 'region', 'locale');
    requireOwn(c, agentId);
    requireMarket(region);
    return c.json({
      responseData: {
        averageRating: 4.6,
        reviewsReceived: own(c).length,
        reviewsChallenged: own(c).filter(({ challenge }) => challenge).length,
      },
    });
  });

  app.get('/v1/agent-feedback/agent/reviews', (c) => {
    const { agentId, region, page, status } = query(
      c,
      'agentId',
      'region',
      'locale',
      'page',
      'status',
    );
    requireOwn(c, agentId);
    requireMarket(region);
    const statuses = status.split(', ');
    const reviews = own(c).filter((review) => statuses.includes(statusOf(review)));
    const start = Number(page) * PAGE_SIZE;
    const photo = mediaOf(world).of(Number(agentId), 'APHO').at(-1); // the newest
    const agentPhotoUrl = photo && mediaUrl(c, photo, 'V150');
    return c.json({
      responseData: {
        reviews: reviews
          .slice(start, start + PAGE_SIZE)
          .map((review) => ({ ...review, agentPhotoUrl })),
      },
    });
  });

  app.put('/v1/agent-feedback/agent/review/reply', async (c) => {
    const review = reviewOf(c);
    const { reply } = await json<{ reply: string }>(c, 'reply');
    if (review.replies.length > 0) throw refuse(409, 'This review has a reply.');
    review.replies.push({ reply, replyDate: Date.now() });
    return c.json({});
  });

  app.put('/v1/agent-feedback/agent/review/challenge', async (c) => {
    const review = reviewOf(c);
    await json<{ message: string }>(c, 'message');
    if (review.challenge) throw refuse(409, 'You have appealed this review.');
    Object.assign(review, { challenge: 'PENDING', challengedTime: Date.now() });
    return c.json({});
  });

  app.get('/v1/agent-feedback-public/consumer/generateAgentUrl', (c) => {
    const { agentId } = query(c, 'agentId', 'region', 'locale');
    requireOwn(c, agentId);
    return c.json({
      responseData: `${world.settings.ORIGINS['portal-web']}/agent-review/${agentId}?from=app link`,
    });
  });
};

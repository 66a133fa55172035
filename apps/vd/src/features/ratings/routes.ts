export const AGENT_RATING_REVIEW = 'AgentRatingReview';
export const AGENT_RATING_REVIEW_DETAIL = 'AgentRatingReviewDetail';
export const AGENT_RATING_REVIEW_REPLY = 'AgentRatingReviewReply';

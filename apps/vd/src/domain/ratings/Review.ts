/** Of a question; the first of a review is the overall rating, with what the client wrote. */
export interface Rating {
  identifier?: string;
  name?: string;
  description?: string;
  rating?: number;
  reviewMessage?: string;
}

export interface Reply {
  reply?: string;
  replyDate?: number;
}

/** What a client says of the agent. Times are in milliseconds, and missing until they come. */
export interface Review {
  recordId: string | number;
  customerId?: string | number;
  customerName?: string;
  receivedTime?: number;
  ratings?: Rating[];
  /** An `ApprovalStatus`. */
  approval?: string;
  approvedTime?: number;
  rejectedTime?: number;
  /** A `ChallengeStatus`, once the agent has appealed. */
  challenge?: string;
  challengedTime?: number;
  challengeApprovedTime?: number;
  challengeRejectedTime?: number;
  replies?: Reply[];
  agentPhotoUrl?: string;
  /** Of a review that an agency has collected. */
  importedReviewMeta?: { agency?: { displayName?: string } };
}

export interface ReviewOverview {
  responseData?: {
    averageRating?: number;
    reviewsReceived?: number;
    reviewsChallenged?: number;
  };
}

export interface ShareUrl {
  /** The page where clients write their reviews. */
  responseData?: string;
  statusInfo?: { errorMessage?: string };
}

export interface ReviewMessage {
  reviewId: Review['recordId'];
  message: string;
  successCallback: () => void;
  failureCallback: () => void;
}

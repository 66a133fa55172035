/** There are no recommendations yet. */
export const RecommendationsTab = () => null;

import { QualityScore } from '@vd/kit/QualityScore';

export const Suggestion = () => (
  <QualityScore
    percent="64%"
    detail="Add five photos of the living room, the kitchen and the bathrooms, a floor plan and a video, and twice as many buyers will open this listing."
    actionLabel="Improve the listing"
    isMarginHorizontal
  />
);

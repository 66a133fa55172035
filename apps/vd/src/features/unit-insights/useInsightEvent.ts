import {
  ActionLabel,
  Category,
  Event,
  SegmentActions,
} from '@vd/domain/analytics/insightsVocabulary';
import { useSegment } from '@vd/domain/analytics/useSegment';
import { useProjectDetails } from './details/useProjectDetails';
import { InsightType } from './store/InsightType';
import { useUnitInsightsData } from './store/UnitInsightsData';

type Action = keyof typeof SegmentActions & keyof typeof ActionLabel;

/** Reports what an agent does on the pages of a project, or of a unit. Its caller observes the store. */
export function useInsightEvent() {
  const { insightType } = useUnitInsightsData();
  const { projectId } = useProjectDetails();
  const { sendEvent } = useSegment();
  const kind = insightType === InsightType.Project ? 'ProjectInsights' : 'UnitInsights';
  return (action: Action) =>
    sendEvent(Category[kind], Event[kind], {
      label: ActionLabel[action],
      action: SegmentActions[action],
      projectId: projectId ?? '',
    });
}

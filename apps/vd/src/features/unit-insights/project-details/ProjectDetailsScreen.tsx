import { LoadingContent } from '@vd/kit/loading-content';
import { ServerErrorView } from '@vd/kit/server-error-view';
import { ActionLabel, Category, Event, SegmentActions } from '@vd/shell/analytics/mappers';
import { useSegment } from '@vd/shell/hooks';
import { observer } from 'mobx-react-lite';
import { useEffect, useEffectEvent, useState } from 'react';
import { AiSummaryRequestType, SummaryTrends } from '../ai-summary';
import { useProjectDetails } from '../details';
import { ProjectOverviewSection } from '../overview/project/ProjectOverviewSection';
import { PricingSection } from '../pricing/PricingSection';
import { ProjectDetailsSectionMapping, SectionedPage, useScrollToStore } from '../sections';
import { SimilarUnits } from '../similar';
import { useProjectData } from './useProjectData';

const mapping = ProjectDetailsSectionMapping;

/** All that is known of a project: what it is, what its homes cost, and how others around fare. */
export const ProjectDetailsScreen = observer(() => {
  const { status, retry, estimateAgain } = useProjectData();
  const { projectId } = useProjectDetails();
  const { scrollToSection } = useScrollToStore(mapping);
  const { sendEvent } = useSegment();
  const [isExpanded, setExpanded] = useState(false);
  const [target, setTarget] = useState('');

  const countLanding = useEffectEvent(() => {
    sendEvent(Category.ProjectInsights, Event.ProjectInsights, {
      label: ActionLabel.ProjectInsightsProjectPageLanding,
      action: SegmentActions.ProjectInsightsPage,
      projectId: projectId ?? '',
    });
  });
  useEffect(() => countLanding(), []);

  // The facilities are there once the overview is open.
  useEffect(() => {
    if (!target) return;
    scrollToSection(target);
    setTarget('');
  }, [target, scrollToSection]);

  return (
    <SummaryTrends>
      <SectionedPage
        mapping={mapping}
        onSectionSelect={(name) => {
          if (name === mapping.ProjectOverview.ProjectFacilities) setExpanded(true);
          setTarget(name);
        }}
      >
        <ProjectOverviewSection
          isExpanded={isExpanded}
          onToggle={() => setExpanded((isOpen) => !isOpen)}
        />
        {status === 'loading' && <LoadingContent />}
        {status === 'failed' && <ServerErrorView onPressTryAgain={retry} />}
        {status === 'shown' && (
          <>
            <PricingSection onEstimateAgain={estimateAgain} />
            <SimilarUnits
              mapping={mapping}
              summary={AiSummaryRequestType.ProjectRecentlyTransacted}
            />
          </>
        )}
      </SectionedPage>
    </SummaryTrends>
  );
});
ProjectDetailsScreen.displayName = 'ProjectDetailsScreen';

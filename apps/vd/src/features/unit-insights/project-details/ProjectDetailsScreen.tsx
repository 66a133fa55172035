/*
 * Puts the project page together and loads what its sections share. The data hook fetches the
 * metadata, settles the chosen homes in the store and builds the request for the estimate. Its
 * status decides whether the page shows a loading view, an error with a retry, or the pricing and
 * similar units sections. Picking a section in the page's navigation only stores a target, and an
 * effect scrolls there after the render.
 */
import {
  ActionLabel,
  Category,
  Event,
  SegmentActions,
} from '@vd/domain/analytics/insightsVocabulary';
import { useSegment } from '@vd/domain/analytics/useSegment';
import { LoadingContent } from '@vd/kit/LoadingContent';
import { ServerErrorView } from '@vd/kit/ServerErrorView';
import { observer } from 'mobx-react-lite';
import { useEffect, useEffectEvent, useMemo, useState } from 'react';
import { AiSummaryRequestType } from '../ai-summary/aiSummaryCodes';
import { SummaryTrends } from '../ai-summary/SummaryTrends';
import { useProjectDetails } from '../details/useProjectDetails';
import { ProjectOverviewSection } from '../overview/ProjectOverviewSection';
import { settleUnitTypes } from '../pricing/filter/settleUnitTypes';
import { PricingSection } from '../pricing/PricingSection';
import { useHalden } from '../queries/useHalden';
import { useLoad } from '../queries/useLoad';
import { SectionedPage } from '../sections/SectionedPage';
import { useScrollToStore } from '../sections/useScrollToStore';
import { SimilarUnits } from '../similar/SimilarUnits';
import { kindOfHome, ProjectDetailsSectionMapping } from '../store/projectCodes';
import { useUnitInsightsData } from '../store/UnitInsightsData';
import { ValuationEstimateRequestType } from '../store/valuationCodes';
import { useFetchValuationEstimate } from '../valuation/useFetchValuationEstimate';
import type { ValuationRequest } from '../valuation/ValuationRequest';

const mapping = ProjectDetailsSectionMapping;

/** All that is known of a project: what it is, what its homes cost, and how others around fare. */
export const ProjectDetailsScreen = observer(() => {
  const { status, retry, estimateAgain } = useProjectData();
  const { projectId } = useProjectDetails();
  const { scrollToSection } = useScrollToStore(mapping);
  const { sendEvent } = useSegment();
  const [isExpanded, setExpanded] = useState(false);
  const [target, setTarget] = useState('');

  // As an effect event it reads the current projectId without the effect depending on it, so the
  // landing is counted on mount and not again when the project changes.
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
    // Clearing the target lets the same section be picked twice in a row; setting an equal value
    // would not run the effect again.
    setTarget('');
  }, [target, scrollToSection]);

  // The overview stands outside the status checks and stays in place while the rest loads or has
  // failed. The sections below it are mounted only once the load is done.
  return (
    <SummaryTrends>
      <SectionedPage
        mapping={mapping}
        onSectionSelect={(name) => {
          // Both states are set in one handler, so React renders the opened overview before the
          // effect scrolls.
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

/** Loads what several sections of the project page read. For observing components. */
function useProjectData() {
  const store = useUnitInsightsData();
  const { projectDetails } = store;
  const { projectId, projectName, postalCode } = useProjectDetails();
  const { getProjectMetaData } = useHalden();
  // Tenure and group can be undefined while the details are not there; the request is then built
  // without them and again when they arrive.
  const tenure = projectDetails?.tenure?.name;
  const group = projectDetails?.property_type_group;

  const loading = useLoad(async (isWanted) => {
    // Otherwise the homes of the whole country would be offered.
    if (!projectId) throw new Error('There is no project.');
    const homes = { propertyIdVando: projectId };
    await getProjectMetaData(homes, homes);
    // The sections ask for transactions of the chosen homes as soon as they are shown.
    if (isWanted()) settleUnitTypes(store);
  }, projectId);

  // Memoised so that the object stays the same until one of its fields changes. Without a project
  // there is no request at all.
  const request = useMemo<ValuationRequest | undefined>(
    () =>
      projectId
        ? {
            requestType: ValuationEstimateRequestType.Project,
            postcode: postalCode,
            projectName,
            tenure_type: tenure,
            propertyType: group && kindOfHome[group],
            projectId,
          }
        : undefined,
    [projectId, projectName, postalCode, tenure, group],
  );
  const { retry: estimateAgain } = useFetchValuationEstimate(request);
  // Status and retry concern the metadata alone. A failed estimate therefore does not take the
  // sections away, and has its own way to be repeated.
  return { ...loading, estimateAgain };
}

import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { ActionLabel, Category, Event, SegmentActions } from '@vd/shell/analytics/mappers';
import { useSegment } from '@vd/shell/hooks';
import { useLocalize } from '@vd/shell/locale';
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import {
  AiSummaryRequestType,
  Summary,
  useAiSummaryFeatureFlags,
  useFetchAiSummary,
} from '../../ai-summary';
import { Card } from '../../card';
import { useProjectDetails } from '../../details';
import { ProjectDetailsSectionMapping, Section } from '../../sections';
import { CardBackgroundType, FeedbackType, Module, Product } from '../../store/presentation';
import { PropertyPreview } from '../PropertyPreview';
import { useDebouncedFlag } from '../useDebouncedFlag';
import { ProjectDetailsSubSection } from './ProjectDetailsSubSection';
import { ProjectFacilitiesSubSection } from './ProjectFacilitiesSubSection';

interface Props {
  isExpanded: boolean;
  onToggle: () => void;
}

const points = AiSummaryRequestType.ProjectTalkingPoints;
/** How long one letter takes to appear, in milliseconds. */
const letter = 23;

export const ProjectOverviewSection = observer(({ isExpanded, onToggle }: Props) => {
  const { projectId } = useProjectDetails();
  const { formatMessage } = useLocalize();
  const { spacing } = useTessel();
  const { sendEvent } = useSegment();
  const types = useAiSummaryFeatureFlags().getEnabledTypes([points]);
  const { insights, error } = useFetchAiSummary(types);
  const isEnabled = types.length > 0;
  const talkingPoints = (isEnabled && insights[points]) || [];
  // The agent is asked for an opinion once the text stands there.
  const isWritten = useDebouncedFlag(
    talkingPoints.length > 0 && !error,
    letter * talkingPoints.join('').length,
  );
  const mapping = { mapping: ProjectDetailsSectionMapping, group: 'ProjectOverview' };

  return (
    <Section {...mapping}>
      <Text role="heading" typography="label/l">
        {formatMessage({ id: 'unit_insights.project_detail.project_overview.title' })}
      </Text>
      <Card
        config={{
          background: CardBackgroundType.Grey,
          showDivider: isWritten && isEnabled,
          showFeedback: isWritten && isEnabled,
          feedback: {
            type: FeedbackType.Standard,
            product: Product.ProjectInsights,
            module: Module.ProjectHighlights,
          },
        }}
      >
        <PropertyPreview />
        {isEnabled && (
          <Summary
            betaBadge
            title={formatMessage({
              id: 'unit_insights.project_detail.project_overview.summary.title',
            })}
            content={error ? null : talkingPoints}
          />
        )}
      </Card>
      <Section {...mapping} part="ProjectDetails">
        <ProjectDetailsSubSection isExpanded={isExpanded} />
      </Section>
      {isExpanded && (
        <Section {...mapping} part="ProjectFacilities">
          <ProjectFacilitiesSubSection />
        </Section>
      )}
      <View>
        <Text
          role="button"
          aria-expanded={isExpanded}
          typography="label/s"
          color="fill/active/primary"
          underline
          onPress={() => {
            sendEvent(Category.ProjectInsights, Event.ProjectInsights, {
              label: ActionLabel.ProjectInsightsSeeMoreDetailsClick,
              action: SegmentActions.ProjectInsightsSeeMoreDetailsClick,
              projectId: projectId ?? '',
            });
            onToggle();
          }}
          style={{ textAlign: 'center', padding: spacing('x3') }}
        >
          {formatMessage({
            id: `unit_insights.unit_overview.details.${isExpanded ? 'see_less' : 'see_more'}`,
          })}
        </Text>
      </View>
    </Section>
  );
});
ProjectOverviewSection.displayName = 'ProjectOverviewSection';

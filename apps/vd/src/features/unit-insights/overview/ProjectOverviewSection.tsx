import { Chip } from '@tessel/chip';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useLocalize } from '@vd/base/locale/useLocalize';
import {
  ActionLabel,
  Category,
  Event,
  SegmentActions,
} from '@vd/domain/analytics/insightsVocabulary';
import { useSegment } from '@vd/domain/analytics/useSegment';
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AiSummaryRequestType } from '../ai-summary/aiSummaryCodes';
import { Summary } from '../ai-summary/Summary';
import { useAiSummaryFeatureFlags } from '../ai-summary/useAiSummaryFeatureFlags';
import { useFetchAiSummary } from '../ai-summary/useFetchAiSummary';
import { Card } from '../card/Card';
import { useProjectDetails } from '../details/useProjectDetails';
import { Section } from '../sections/Section';
import { CardBackgroundType, FeedbackType, Module, Product } from '../store/presentation';
import { ProjectDetailsSectionMapping } from '../store/projectCodes';
import { ProjectDetailsSubSection } from './ProjectDetailsSubSection';
import { PropertyPreview } from './PropertyPreview';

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

const ProjectFacilitiesSubSection = observer(() => {
  const { facilities = [] } = useProjectDetails();
  const { formatMessage } = useLocalize();
  const { spacing } = useTessel();
  if (facilities.length === 0) return null;
  return (
    <View style={{ gap: spacing('x3') }}>
      <Text role="heading" typography="label/m">
        {formatMessage({
          id: 'unit_insights.project_detail.project_detail_section.facilities',
        })}
      </Text>
      <View style={styles.chips}>
        {facilities.map(({ code, name }) => (
          <Chip key={code} accessibilityRole="text" tabIndex={-1}>
            <Chip.Text>{name}</Chip.Text>
          </Chip>
        ))}
      </View>
    </View>
  );
});
ProjectFacilitiesSubSection.displayName = 'ProjectFacilitiesSubSection';

const styles = StyleSheet.create({ chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 4 } });

/** Follows a value once it has stayed the same for a while. */
function useDebouncedFlag(value: boolean, delay = 2000) {
  const [flag, setFlag] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setFlag(value), delay);
    return () => clearTimeout(timer);
  }, [value, delay]);
  return flag;
}

import { Text } from '@tessel/text';
import { ServerErrorView } from '@vd/kit/server-error-view';
import { useLocalize } from '@vd/shell/locale';
import { observer } from 'mobx-react-lite';
import type { PropsWithChildren } from 'react';
import { type AiSummaryRequestType, SummaryOf } from '../ai-summary';
import { useLoad } from '../queries/useLoad';
import { Section } from '../sections';
import type { SectionMapping } from '../sections/sectionMappings';
import { useUnitInsightsData } from '../store/UnitInsightsData';
import { SimilarTransactions } from './SimilarTransactions';
import { useCurrentProjectDetails } from './useCurrentProjectDetails';
import { useSimilarProjects } from './useSimilarProjects';

interface Props extends PropsWithChildren {
  mapping: SectionMapping;
  summary: AiSummaryRequestType;
}

/** How homes like those on show fare in the projects around. */
export const SimilarUnits = observer(({ mapping, summary, children }: Props) => {
  const store = useUnitInsightsData();
  const { intentType, projectInsightsBedBath } = store;
  const { fetchCurrentProjectDetails } = useCurrentProjectDetails();
  const { fetchSimilarProjects, isPropertyTypeHDB } = useSimilarProjects();
  const { formatMessage } = useLocalize();

  // What is similar depends on what the project itself is.
  const { status, retry } = useLoad(
    async (isWanted) => {
      store.setSimilarProjects([]);
      await fetchCurrentProjectDetails(isWanted);
      if (isWanted()) await fetchSimilarProjects(isWanted);
    },
    [intentType, projectInsightsBedBath.bed],
  );

  const group = { mapping, group: 'SimilarUnits' };
  return (
    <Section {...group}>
      <Text role="heading" typography="label/l">
        {formatMessage({ id: 'unit_insights.similar.title' })}
      </Text>
      <SummaryOf type={summary} />
      <Section {...group} part="RecentlyTransacted">
        {status === 'failed' ? (
          <ServerErrorView onPressTryAgain={retry} />
        ) : (
          <SimilarTransactions
            isPropertyTypeHDB={isPropertyTypeHDB}
            isSearching={status === 'loading'}
          />
        )}
      </Section>
      {children}
    </Section>
  );
});
SimilarUnits.displayName = 'SimilarUnits';

import { Text } from '@tessel/text';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { ServerErrorView } from '@vd/kit/ServerErrorView';
import { observer } from 'mobx-react-lite';
import type { PropsWithChildren } from 'react';
import type { AiSummaryRequestType } from '../ai-summary/aiSummaryCodes';
import { SummaryOf } from '../ai-summary/SummaryOf';
import { useProjectDetails } from '../details/useProjectDetails';
import { useHalden } from '../queries/useHalden';
import { useLoad } from '../queries/useLoad';
import { Section } from '../sections/Section';
import type { SectionMapping } from '../sections/sectionMappings';
import { IntentType } from '../store/chartCodes';
import type { TransactionEdge } from '../store/records';
import { useUnitInsightsData } from '../store/UnitInsightsData';
import { SimilarTransactions } from './SimilarTransactions';
import { useAlikeHomes } from './useAlikeHomes';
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

/** Finds what the records of transactions say of the project itself. For observing components. */
function useCurrentProjectDetails() {
  const store = useUnitInsightsData();
  const { intentType } = store;
  const { projectId, districtCode } = useProjectDetails();
  const { filters } = useAlikeHomes(intentType);
  const { getProjectList } = useHalden();

  /** Only the list is asked for: the unit's own transactions stay in the store. */
  async function fetchCurrentProjectDetails(
    isWanted = () => true,
  ): Promise<TransactionEdge | undefined> {
    const { salesTransactionsSG, rentalTransactionsSG } = await getProjectList(
      { propertyIdVando: projectId, districtCode, ...filters },
      intentType,
    );
    const { edges } =
      (intentType === IntentType.Sale ? salesTransactionsSG : rentalTransactionsSG) ?? {};
    const edge = edges?.find(({ node }) => String(node.propertyIdVando) === String(projectId));
    if (!edge || !isWanted()) return undefined;
    store.setCurrentProject(edge);
    store.setTenureType(edge.node.tenureType ?? '');
    return edge;
  }
  return { fetchCurrentProjectDetails };
}

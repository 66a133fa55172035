import { Newest } from '@core/lifecycle';
import { Text } from '@tessel/text';
import { ServerErrorView } from '@vd/kit/server-error-view';
import { useLocalize } from '@vd/shell/locale';
import { observer } from 'mobx-react-lite';
import { type PropsWithChildren, useEffect, useEffectEvent, useState } from 'react';
import { type AiSummaryRequestType, SummaryOf } from '../ai-summary';
import { useRecovery } from '../queries/recovery';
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
  const [status, setStatus] = useState<'searching' | 'done' | 'failed'>('searching');
  const [searches] = useState(() => new Newest());

  /** What is similar depends on what the project itself is. */
  const search = async () => {
    const isNewest = searches.begin();
    store.setSimilarProjects([]);
    setStatus('searching');
    try {
      await fetchCurrentProjectDetails(isNewest);
      if (!isNewest()) return;
      await fetchSimilarProjects(isNewest);
      if (isNewest()) setStatus('done');
    } catch {
      if (isNewest()) setStatus('failed');
    }
  };
  const searchAnew = useEffectEvent(() => {
    search();
  });
  const { bed } = projectInsightsBedBath;
  // biome-ignore lint/correctness/useExhaustiveDependencies: other homes have others like them
  useEffect(() => searchAnew(), [intentType, bed]);
  useEffect(() => () => searches.forget(), [searches]);
  useRecovery(status === 'failed', search);

  const group = { mapping, group: 'SimilarUnits' };
  return (
    <Section {...group}>
      <Text role="heading" typography="label/l">
        {formatMessage({ id: 'unit_insights.similar.title' })}
      </Text>
      <SummaryOf type={summary} />
      <Section {...group} part="RecentlyTransacted">
        {status === 'failed' ? (
          <ServerErrorView onPressTryAgain={search} />
        ) : (
          <SimilarTransactions
            isPropertyTypeHDB={isPropertyTypeHDB}
            isSearching={status === 'searching'}
          />
        )}
      </Section>
      {children}
    </Section>
  );
});
SimilarUnits.displayName = 'SimilarUnits';

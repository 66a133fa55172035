import { Newest } from '@core/lifecycle';
import { useEffect, useEffectEvent, useMemo, useState } from 'react';
import { useProjectDetails } from '../details';
import { useHalden } from '../queries';
import { useRecovery } from '../queries/recovery';
import { kindOfHome } from '../store/projectCodes';
import { useUnitInsightsData } from '../store/UnitInsightsData';
import { ValuationEstimateRequestType } from '../store/valuationCodes';
import { useFetchValuationEstimate, type ValuationRequest } from '../valuation';

type Status = 'loading' | 'shown' | 'failed';

/** Loads what several sections of the project page read. For observing components. */
export function useProjectData() {
  const { projectDetails } = useUnitInsightsData();
  const { projectId, projectName, postalCode } = useProjectDetails();
  const { getProjectMetaData } = useHalden();
  const [status, setStatus] = useState<Status>('loading');
  const [attempt, setAttempt] = useState(0);
  const [valuation, setValuation] = useState(0);
  const [fetches] = useState(() => new Newest());
  const tenure = projectDetails?.tenure?.name;
  const group = projectDetails?.property_type_group;

  const load = useEffectEvent(() => {
    // Without a project the homes of the whole country would be offered.
    if (!projectId) return setStatus('failed');
    const isNewest = fetches.begin();
    const homes = { propertyIdVando: projectId };
    setStatus('loading');
    getProjectMetaData(homes, homes).then(
      () => isNewest() && setStatus('shown'),
      () => isNewest() && setStatus('failed'),
    );
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: another attempt loads again
  useEffect(() => load(), [projectId, attempt]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: another valuation is a request of its own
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
    [projectId, projectName, postalCode, tenure, group, valuation],
  );
  const { error } = useFetchValuationEstimate(request);
  const retry = () => setAttempt((count) => count + 1);
  const estimateAgain = () => setValuation((count) => count + 1);
  useRecovery(status === 'failed', retry);
  useRecovery(Boolean(error), estimateAgain);
  return { status, retry, estimateAgain };
}

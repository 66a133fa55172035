import { Newest } from '@core/lifecycle';
import { useEffect, useEffectEvent, useMemo, useState } from 'react';
import { useProjectDetails } from '../details';
import { useHalden } from '../queries';
import { useRecovery } from '../queries/recovery';
import { kindOfHome } from '../store/projectCodes';
import { useUnitInsightsData } from '../store/UnitInsightsData';
import { ValuationEstimateRequestType } from '../store/valuationCodes';
import { useFetchValuationEstimate, type ValuationRequest } from '../valuation';

/** Loads what several sections of the project page read. For observing components. */
export function useProjectData() {
  const { projectDetails } = useUnitInsightsData();
  const { projectId, projectName, postalCode } = useProjectDetails();
  const { getProjectMetaData } = useHalden();
  const [hasFailed, setFailed] = useState(false);
  const [attempt, setAttempt] = useState(0);
  const [fetches] = useState(() => new Newest());
  const tenure = projectDetails?.tenure?.name;
  const group = projectDetails?.property_type_group;

  const load = useEffectEvent(() => {
    if (!projectId) return;
    const isNewest = fetches.begin();
    const homes = { propertyIdVando: projectId };
    getProjectMetaData(homes, homes).then(
      () => isNewest() && setFailed(false),
      () => isNewest() && setFailed(true),
    );
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: another attempt loads again
  useEffect(() => load(), [projectId, attempt]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: another attempt asks again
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
    [projectId, projectName, postalCode, tenure, group, attempt],
  );
  const { error } = useFetchValuationEstimate(request);
  useRecovery(hasFailed || Boolean(error), () => setAttempt((count) => count + 1));
}

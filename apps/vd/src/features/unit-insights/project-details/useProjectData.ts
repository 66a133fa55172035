import { useMemo } from 'react';
import { useProjectDetails } from '../details';
import { settleUnitTypes } from '../pricing/filter/settleUnitTypes';
import { useHalden } from '../queries';
import { useLoad } from '../queries/useLoad';
import { kindOfHome } from '../store/projectCodes';
import { useUnitInsightsData } from '../store/UnitInsightsData';
import { ValuationEstimateRequestType } from '../store/valuationCodes';
import { useFetchValuationEstimate, type ValuationRequest } from '../valuation';

/** Loads what several sections of the project page read. For observing components. */
export function useProjectData() {
  const store = useUnitInsightsData();
  const { projectDetails } = store;
  const { projectId, projectName, postalCode } = useProjectDetails();
  const { getProjectMetaData } = useHalden();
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
  return { ...loading, estimateAgain };
}

import { useProjectDetails } from '../details';
import { useHalden } from '../queries';
import { IntentType } from '../store/chartCodes';
import type { TransactionEdge } from '../store/records';
import { useUnitInsightsData } from '../store/UnitInsightsData';
import { useAlikeHomes } from './useAlikeHomes';

/** Finds what the records of transactions say of the project itself. For observing components. */
export function useCurrentProjectDetails() {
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

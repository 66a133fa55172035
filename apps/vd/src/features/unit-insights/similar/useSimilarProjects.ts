import { useProjectDetails } from '../details';
import { useHalden } from '../queries';
import { IntentType } from '../store/chartCodes';
import { DateRange, DateRangeFilter } from '../store/DateRange';
import type { TransactionEdge } from '../store/records';
import { useUnitInsightsData } from '../store/UnitInsightsData';
import { sortProjectsByDistance } from './sortProjectsByDistance';
import { completionAround, useAlikeHomes } from './useAlikeHomes';

const unnamed = 'N.A.';
const pageSize = 100;

/** The latest transaction of each project, the newest first, as long as it is recent. */
export function latestOfEach(edges: readonly TransactionEdge[]) {
  const { gte, lte } = DateRangeFilter(DateRange.Past3Years);
  const latest = new Map<string | undefined, TransactionEdge>();
  for (const edge of edges) {
    if (!latest.has(edge.node.projectName)) latest.set(edge.node.projectName, edge);
  }
  return [...latest.values()].filter(
    ({ node: { contractDate = '' } }) => contractDate >= gte && contractDate <= lte,
  );
}

/** Finds the projects around with homes like those on show. For observing components. */
export function useSimilarProjects() {
  const store = useUnitInsightsData();
  const { intentType } = store;
  const { districtCode } = useProjectDetails();
  const { filters, isPropertyTypeHDB } = useAlikeHomes(intentType);
  const { getProjectList } = useHalden();

  const show = (edges: TransactionEdge[] | undefined, names: string[]) => {
    if (edges) store.setSimilarProjects(edges);
    store.setSimilarProjectNames(names);
    store.setFilters({ projectName: names[0] ?? '' });
  };

  /** Rejects as well, once nothing is left to choose from. */
  async function fetchSimilarProjects(isWanted = () => true) {
    const isSale = intentType === IntentType.Sale;
    const { currentProject, tenureType } = store;
    const { completionYear, hdbEstateCode } = currentProject?.node ?? {};
    try {
      const { salesTransactionsSG, rentalTransactionsSG } = await getProjectList(
        {
          districtCode,
          ...filters,
          completionYear: isSale ? completionAround(completionYear) : undefined,
          hdbEstateCode: isPropertyTypeHDB ? hdbEstateCode : undefined,
        },
        intentType,
        { first: pageSize },
      );
      if (!isWanted()) return;
      const { edges = [] } = (isSale ? salesTransactionsSG : rentalTransactionsSG) ?? {};
      const alike = latestOfEach(
        edges.filter(
          ({ node }) => node.projectName !== unnamed && (!isSale || node.tenureType === tenureType),
        ),
      );
      show(alike, sortProjectsByDistance(alike, currentProject));
    } catch (failure) {
      if (isWanted()) show(undefined, []);
      throw failure;
    }
  }

  return { fetchSimilarProjects, isPropertyTypeHDB };
}

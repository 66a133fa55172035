import { useProjectDetails } from '../details/useProjectDetails';
import { useHalden } from '../queries/useHalden';
import { IntentType } from '../store/chartCodes';
import { DateRange, DateRangeFilter } from '../store/DateRange';
import type { TransactionEdge } from '../store/records';
import { useUnitInsightsData } from '../store/UnitInsightsData';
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

interface Point {
  latitude: number;
  longitude: number;
}

const earthRadius = 6_371_000;
const radians = (degrees: number) => (degrees * Math.PI) / 180;

/** In metres. */
function calculateHaversineDistance(one: Point, other: Point) {
  const half = (from: number, to: number) => Math.sin(radians(to - from) / 2) ** 2;
  const chord =
    half(one.latitude, other.latitude) +
    Math.cos(radians(one.latitude)) *
      Math.cos(radians(other.latitude)) *
      half(one.longitude, other.longitude);
  return earthRadius * 2 * Math.atan2(Math.sqrt(chord), Math.sqrt(1 - chord));
}

const pointOf = ({ node }: TransactionEdge): Point | undefined => {
  const { latitude, longitude } = node;
  return latitude && longitude ? { latitude, longitude } : undefined;
};

/** The names of projects, the nearest first. Where the project on show is known, it leads. */
export function sortProjectsByDistance(
  edges: readonly TransactionEdge[] = [],
  current?: TransactionEdge,
) {
  if (edges.length === 0) return [];
  const named = edges.filter(({ node }) => node.projectName);
  const nameOf = ({ node }: TransactionEdge) => node.projectName ?? '';
  const origin = current && pointOf(current);
  if (!origin) return named.map(nameOf);

  const distanceOf = (edge: TransactionEdge) => {
    const point = pointOf(edge);
    return point ? calculateHaversineDistance(origin, point) : Number.MAX_SAFE_INTEGER;
  };
  const others = named
    .filter((edge) => nameOf(edge) !== nameOf(current))
    .map((edge) => ({ name: nameOf(edge), distance: distanceOf(edge) }))
    .sort((one, other) => one.distance - other.distance);
  return [nameOf(current), ...others.map(({ name }) => name)];
}

import type { TransactionEdge } from '../store/records';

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

import type { MRTLine } from '../stores/places/MRT_LINES';
import { placeStations, tracksOf } from './stationPlaces';

const scale = 1.7;

/** The network as a drawing. A station is a group that bears its id. */
export function drawNetwork(lines: readonly MRTLine[]) {
  const places = placeStations(lines);
  const at = (name: string) => (places.get(name) ?? [0, 0]).map((side) => side * scale);
  const tracks = lines.flatMap((line) =>
    tracksOf(line).map(
      (names) =>
        `<polyline points="${names.map(at).join(' ')}" stroke="${line.color}" stroke-width="9"/>`,
    ),
  );

  const drawn = new Set<string>();
  const stations = lines.flatMap((line) =>
    tracksOf(line).flatMap((names) =>
      names.flatMap((name, index) => {
        const station = line.stations.find((one) => one.name === name);
        if (!station || drawn.has(name)) return [];
        drawn.add(name);
        const [x = 0, y = 0] = at(name);
        const [before = x, above = y] = at(names[index - 1] ?? name);
        const [after = x, below = y] = at(names[index + 1] ?? name);
        // Names along a level line would run into each other.
        const isLevel = Math.abs(after - before) > Math.abs(below - above);
        const turn = isLevel ? `rotate(-35 ${x} ${y})` : '';
        const radius = station.id.includes('/') ? 13 : 9;
        return `<g class="station" data-id="${station.id}"><circle cx="${x}" cy="${y}" r="24" class="touch"/><circle cx="${x}" cy="${y}" r="${radius}" stroke="${line.color}" class="mark"/><text x="${x + radius + 9}" y="${y + 5}" transform="${turn}">${name}</text></g>`;
      }),
    ),
  );
  return `<svg xmlns="http://www.w3.org/2000/svg" width="2600" height="1800" viewBox="0 0 2600 1800" fill="none" stroke-linejoin="round">${tracks.join('')}${stations.join('')}</svg>`;
}

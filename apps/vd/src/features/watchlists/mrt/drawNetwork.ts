import type { MRTLine } from '../stores/places/MRT_LINES';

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

type Place = readonly [x: number, y: number];

/** Where lines meet, bend and end. The stations between two of these lie evenly on the way. */
const anchors: Partial<Record<string, Place>> = {
  'Jurong East': [300, 640],
  'Choa Chu Kang': [300, 360],
  Kranji: [380, 220],
  Woodlands: [560, 150],
  Canberra: [800, 150],
  Yishun: [860, 210],
  Bishan: [860, 440],
  Newton: [700, 620],
  Orchard: [620, 700],
  'Dhoby Ghaut': [760, 740],
  'City Hall': [860, 800],
  'Raffles Place': [860, 860],
  'Marina Bay': [900, 950],
  'Marina South Pier': [960, 1010],
  'Pasir Ris': [1420, 420],
  Tampines: [1340, 500],
  'Tanah Merah': [1260, 640],
  'Paya Lebar': [1060, 690],
  Bugis: [900, 740],
  'Outram Park': [700, 880],
  'Buona Vista': [460, 740],
  'Joo Koon': [90, 640],
  'Tuas Link': [90, 840],
  Expo: [1350, 690],
  'Changi Airport': [1430, 640],
  HarbourFront: [600, 980],
  Chinatown: [770, 850],
  'Little India': [800, 660],
  Serangoon: [1000, 480],
  'Punggol Coast': [1220, 180],
  Promenade: [960, 800],
  MacPherson: [1070, 610],
  Caldecott: [700, 480],
  'Botanic Gardens': [540, 600],
  Bayfront: [960, 880],
  'Bukit Panjang': [400, 360],
  Stevens: [620, 590],
  Downtown: [910, 900],
  'Fort Canning': [710, 790],
  'Jalan Besar': [880, 680],
  'Woodlands North': [560, 90],
  'Gardens by the Bay': [1010, 950],
  Bayshore: [1340, 820],
};

/** The first station of a branch, and where it leaves its line. */
const branches: Partial<Record<string, { first: string; from: string }>> = {
  EW: { first: 'Expo', from: 'Tanah Merah' },
  CC: { first: 'Bayfront', from: 'Promenade' },
};

/** The names along a line, and along its branch if it has one. */
function tracksOf({ code, stations }: MRTLine) {
  const names = stations.map(({ name }) => name);
  const branch = branches[code];
  if (!branch) return [names];
  const fork = names.indexOf(branch.first);
  return [names.slice(0, fork), [branch.from, ...names.slice(fork)]];
}

/** Where each station is drawn. */
function placeStations(lines: readonly MRTLine[]) {
  const places = new Map<string, Place>();
  for (const names of lines.flatMap(tracksOf)) {
    let last = 0;
    names.forEach((name, index) => {
      const end = anchors[name];
      const start = anchors[names[last] ?? ''];
      if (!end || !start) return;
      for (let at = last; at <= index; at += 1) {
        const share = (at - last) / (index - last || 1);
        const along = (from: number, to: number) => Math.round(from + (to - from) * share);
        places.set(names[at] ?? '', [along(start[0], end[0]), along(start[1], end[1])]);
      }
      last = index;
    });
  }
  return places;
}

import type { MRTLine } from '../stores/places/MRT_LINES';

export type Place = readonly [x: number, y: number];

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
export function tracksOf({ code, stations }: MRTLine) {
  const names = stations.map(({ name }) => name);
  const branch = branches[code];
  if (!branch) return [names];
  const fork = names.indexOf(branch.first);
  return [names.slice(0, fork), [branch.from, ...names.slice(fork)]];
}

/** Where each station is drawn. */
export function placeStations(lines: readonly MRTLine[]) {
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

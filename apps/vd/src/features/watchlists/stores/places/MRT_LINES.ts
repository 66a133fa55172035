import type { SupportedLocale } from '@vd/base/constants/markets';

export interface MRTStation {
  /** Its code on each line, with slashes between them. */
  id: string;
  name: string;
}

export interface MRTLine {
  code: string;
  name: string;
  color: string;
  stations: readonly MRTStation[];
}

const lines = [
  {
    code: 'NS',
    name: 'North South Line',
    color: '#d42e12',
    stations: `NS1 Jurong East, NS2 Bukit Batok, NS3 Bukit Gombak, NS4 Choa Chu Kang, NS5 Yew Tee,
      NS7 Kranji, NS8 Marsiling, NS9 Woodlands, NS10 Admiralty, NS11 Sembawang, NS12 Canberra,
      NS13 Yishun, NS14 Khatib, NS15 Yio Chu Kang, NS16 Ang Mo Kio, NS17 Bishan, NS18 Braddell,
      NS19 Toa Payoh, NS20 Novena, NS21 Newton, NS22 Orchard, NS23 Somerset, NS24 Dhoby Ghaut,
      NS25 City Hall, NS26 Raffles Place, NS27 Marina Bay, NS28 Marina South Pier`,
  },
  {
    code: 'EW',
    name: 'East West Line',
    color: '#007a3d',
    stations: `EW1 Pasir Ris, EW2 Tampines, EW3 Simei, EW4 Tanah Merah, EW5 Bedok, EW6 Kembangan,
      EW7 Eunos, EW8 Paya Lebar, EW9 Aljunied, EW10 Kallang, EW11 Lavender, EW12 Bugis,
      EW13 City Hall, EW14 Raffles Place, EW15 Tanjong Pagar, EW16 Outram Park, EW17 Tiong Bahru,
      EW18 Redhill, EW19 Queenstown, EW20 Commonwealth, EW21 Buona Vista, EW22 Dover,
      EW23 Clementi, EW24 Jurong East, EW25 Chinese Garden, EW26 Lakeside, EW27 Boon Lay,
      EW28 Pioneer, EW29 Joo Koon, EW30 Gul Circle, EW31 Tuas Crescent, EW32 Tuas West Road,
      EW33 Tuas Link, CG1 Expo, CG2 Changi Airport`,
  },
  {
    code: 'NE',
    name: 'North East Line',
    color: '#8f4199',
    stations: `NE1 HarbourFront, NE3 Outram Park, NE4 Chinatown, NE5 Clarke Quay, NE6 Dhoby Ghaut,
      NE7 Little India, NE8 Farrer Park, NE9 Boon Keng, NE10 Potong Pasir, NE11 Woodleigh,
      NE12 Serangoon, NE13 Kovan, NE14 Hougang, NE15 Buangkok, NE16 Sengkang, NE17 Punggol,
      NE18 Punggol Coast`,
  },
  {
    code: 'CC',
    name: 'Circle Line',
    color: '#a86600',
    stations: `CC1 Dhoby Ghaut, CC2 Bras Basah, CC3 Esplanade, CC4 Promenade, CC5 Nicoll Highway,
      CC6 Stadium, CC7 Mountbatten, CC8 Dakota, CC9 Paya Lebar, CC10 MacPherson, CC11 Tai Seng,
      CC12 Bartley, CC13 Serangoon, CC14 Lorong Chuan, CC15 Bishan, CC16 Marymount, CC17 Caldecott,
      CC19 Botanic Gardens, CC20 Farrer Road, CC21 Holland Village, CC22 Buona Vista,
      CC23 one-north, CC24 Kent Ridge, CC25 Haw Par Villa, CC26 Pasir Panjang, CC27 Labrador Park,
      CC28 Telok Blangah, CC29 HarbourFront, CE1 Bayfront, CE2 Marina Bay`,
  },
  {
    code: 'DT',
    name: 'Downtown Line',
    color: '#0354a6',
    stations: `DT1 Bukit Panjang, DT2 Cashew, DT3 Hillview, DT4 Hume, DT5 Beauty World,
      DT6 King Albert Park, DT7 Sixth Avenue, DT8 Tan Kah Kee, DT9 Botanic Gardens, DT10 Stevens,
      DT11 Newton, DT12 Little India, DT13 Rochor, DT14 Bugis, DT15 Promenade, DT16 Bayfront,
      DT17 Downtown, DT18 Telok Ayer, DT19 Chinatown, DT20 Fort Canning, DT21 Bencoolen,
      DT22 Jalan Besar, DT23 Bendemeer, DT24 Geylang Bahru, DT25 Mattar, DT26 MacPherson, DT27 Ubi,
      DT28 Kaki Bukit, DT29 Bedok North, DT30 Bedok Reservoir, DT31 Tampines West, DT32 Tampines,
      DT33 Tampines East, DT34 Upper Changi, DT35 Expo`,
  },
  {
    code: 'TE',
    name: 'Thomson-East Coast Line',
    color: '#87552a',
    stations: `TE1 Woodlands North, TE2 Woodlands, TE3 Woodlands South, TE4 Springleaf, TE5 Lentor,
      TE6 Mayflower, TE7 Bright Hill, TE8 Upper Thomson, TE9 Caldecott, TE11 Stevens, TE12 Napier,
      TE13 Orchard Boulevard, TE14 Orchard, TE15 Great World, TE16 Havelock, TE17 Outram Park,
      TE18 Maxwell, TE19 Shenton Way, TE20 Marina Bay, TE22 Gardens by the Bay, TE23 Tanjong Rhu,
      TE24 Katong Park, TE25 Tanjong Katong, TE26 Marine Parade, TE27 Marine Terrace, TE28 Siglap,
      TE29 Bayshore`,
  },
];

/** "NS1 Jurong East" as its code and its name. */
const stop = (text: string) => {
  const [code = '', ...name] = text.trim().split(' ');
  return { code, name: name.join(' ') };
};

const stopsOf = (stations: string) => stations.split(',').map(stop);

const codes = new Map<string, string[]>();
for (const { code, name } of lines.flatMap(({ stations }) => stopsOf(stations))) {
  codes.set(name, [...(codes.get(name) ?? []), code]);
}

const english: readonly MRTLine[] = lines.map((line) => ({
  ...line,
  stations: stopsOf(line.stations).map(({ name }) => ({
    id: codes.get(name)?.join('/') ?? '',
    name,
  })),
}));

/** The railway lines of Singapore with their stations. */
export const MRT_LINES: Partial<Record<SupportedLocale, readonly MRTLine[]>> = { en: english };

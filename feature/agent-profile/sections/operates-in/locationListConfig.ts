import { regions } from '../../areas/regions';
import { LevelCode } from './LevelCode';

const hdbEstates = [
  'Ang Mo Kio',
  'Bedok',
  'Bishan',
  'Bukit Batok',
  'Bukit Merah',
  'Bukit Panjang',
  'Bukit Timah',
  'Central Area',
  'Choa Chu Kang',
  'Clementi',
  'Geylang',
  'Hougang',
  'Jurong East',
  'Jurong West',
  'Kallang / Whampoa',
  'Marine Parade',
  'Pasir Ris',
  'Punggol',
  'Queenstown',
  'Sembawang',
  'Sengkang',
  'Serangoon',
  'Tampines',
  'Toa Payoh',
  'Woodlands',
  'Yishun',
];

/** The areas to choose from, by the codes that the service knows. Their names are the same everywhere. */
export const locationListConfig = {
  values: {
    [LevelCode.Regions]: regions.map(({ code, name }) => ({ id: code, name })),
    [LevelCode.HdbEstates]: hdbEstates.map((name, index) => ({ id: String(index + 1), name })),
  },
};

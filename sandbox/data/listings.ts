import { askedLanguage } from '../askedLanguage';
import { shared, type World } from '../World';
import { readTable } from './readTable';

export interface Listing {
  id: number;
  agentId: number;
  status: string;
  type: 'SALE' | 'RENT';
  /** A picture in photos/, and what it shows. */
  photo: string;
  /** H public housing, N condominium, L landed, C commercial. */
  group: string;
  propertyType: string;
  name: string;
  address: string;
  district: string;
  region: string;
  postalCode: string;
  lat: number;
  lon: number;
  bedrooms: number;
  bathrooms: number;
  /** In the market's unit. */
  area: number;
  price: number;
  /** In milliseconds. */
  postedAt: number;
  updatedAt: number;
}

const day = 24 * 60 * 60_000;
const firstId = 24_010_001;

function readRows({ settings, agents }: World): Listing[] {
  return readTable('listings')
    .filter(({ market }) => market === settings.COUNTRY)
    .map((text, index) => {
      const postedAt = Date.now() - (40 + index * 4) * day;
      const numbers = ['lat', 'lon', 'bedrooms', 'bathrooms', 'area', 'price'];
      return {
        ...text,
        ...Object.fromEntries(numbers.map((name) => [name, Number(text[name])])),
        id: firstId + index,
        // Every fourth belongs to the second agent.
        agentId: agents[index % 4 === 3 ? 1 : 0]?.user.agentId,
        postedAt,
        updatedAt: postedAt,
      } as unknown as Listing;
    });
}

/** Another home in the same street or project: larger or smaller, and priced by its size. */
export function neighbourOf(one: Listing, index: number, status: string): Listing {
  const isProject = one.group === 'N';
  const bedrooms = one.bedrooms && (one.group === 'L' ? 3 : 1) + (index % 4);
  const area = Math.round((one.area * (2 + bedrooms)) / (2 + one.bedrooms));
  const step = one.type === 'SALE' ? 10_000 : 50;
  const price = Math.round((one.price * area * (0.92 + (index % 7) / 40)) / one.area / step) * step;
  const houseNumber = isProject ? /^$/ : /^\d+/;
  const nextDoor = (address: string) =>
    address.replace(houseNumber, (number) => `${Number(number) + 2 * Math.ceil(index / 11)}`);
  const postedAt = Date.now() - ((index * 7) % 88) * day - (index % 10) * 3_600_000;
  return {
    ...one,
    id: firstId + index,
    status,
    photo: (isProject && ['living', 'condominium', 'bedroom'][index % 3]) || one.photo,
    name: nextDoor(one.name),
    address: nextDoor(one.address),
    propertyType: one.propertyType.replace(/\d-Room/, `${bedrooms + 1}-Room`),
    bedrooms,
    bathrooms: Math.max(1, bedrooms - 1),
    area,
    price,
    postedAt,
    updatedAt: postedAt,
  };
}

const otherStates = 'ACT ACT DRAFT ACT ACT EXP ACT DEL ACT COMP ACT ACT DRAFT'.split(' ');

function readListings(world: World) {
  const rows = readRows(world);
  const agentId = world.agents[0]?.user.agentId ?? 0;
  const neighbours = Array.from({ length: 30 }, (_, step) => {
    const index = rows.length + step;
    const status = otherStates[step % otherStates.length] ?? 'ACT';
    return { ...neighbourOf(rows[index % rows.length] as Listing, index, status), agentId };
  });
  return [...rows, ...neighbours];
}

/** The listings of a market's agents, in every state. */
export const listingsOf = shared(readListings);

const currencies = { sg: 'S$ ', my: 'RM ', th: '฿' };

const words = {
  en: { SALE: 'For Sale', RENT: 'For Rent', month: ' / month', sqm: 'sqm', sqft: 'sqft' },
  th: { SALE: 'ขาย', RENT: 'ให้เช่า', month: ' / เดือน', sqm: 'ตร.ม.', sqft: 'ตร.ฟุต' },
};

const thaiPropertyTypes: Partial<Record<string, string>> = {
  Condominium: 'คอนโดมิเนียม',
  'Detached House': 'บ้านเดี่ยว',
  Townhouse: 'ทาวน์เฮ้าส์',
  Shophouse: 'อาคารพาณิชย์',
  // As an edited listing is called
  Apartment: 'อพาร์ตเมนต์',
  'Terrace House': 'ทาวน์เฮ้าส์',
  'Semi-Detached House': 'บ้านแฝด',
  Bungalow: 'บ้านเดี่ยว',
  Land: 'ที่ดิน',
  Office: 'สำนักงาน',
  'Retail Space': 'พื้นที่ร้านค้า',
  Factory: 'โรงงาน',
  Warehouse: 'โกดัง',
};

export const moneyText = (world: World, amount: number) =>
  currencies[world.settings.COUNTRY] + amount.toLocaleString('en');

export const priceText = (world: World, { price, type }: Pick<Listing, 'price' | 'type'>) =>
  moneyText(world, price) + (type === 'RENT' ? words[askedLanguage()].month : '');

export const areaText = (world: World, { area }: Listing) => {
  const { sqm, sqft } = words[askedLanguage()];
  return `${area.toLocaleString('en')} ${world.settings.COUNTRY === 'th' ? sqm : sqft}`;
};

export const typeText = ({ type }: Listing) => words[askedLanguage()][type];

export const propertyTypeText = ({ propertyType }: Listing, language = askedLanguage()) =>
  (language === 'th' && thaiPropertyTypes[propertyType]) || propertyType;

export function titleOf(listing: Listing, language = askedLanguage()) {
  const { name, bedrooms } = listing;
  const type = propertyTypeText(listing, language);
  if (language === 'th') return `${name} ${type}${bedrooms ? ` ${bedrooms} ห้องนอน` : ''}`;
  return `${name}, ${bedrooms ? `${bedrooms}-bedroom ${type}` : type}`;
}

const thaiPraise =
  'เดินทางสะดวก ใกล้สถานีรถไฟฟ้า โรงเรียน และร้านค้า ห้องสะอาด สว่าง และเงียบสงบ พร้อมเข้าอยู่ นัดชมได้ทุกวัน สนใจ โทรนัดวันนี้ ยินดีให้คำแนะนำ ฟรี ไม่มีค่าใช้จ่าย';
const praise =
  'close to the station, schools and shops. It is well kept, bright and quiet, and can be viewed on any day of the week. Call today to arrange a visit.';

/** What an agent has written about it. */
export const descriptionOf = (one: Listing, language = askedLanguage()) =>
  language === 'th'
    ? `${titleOf(one, 'th')} ที่ ${one.address} ${thaiPraise}`
    : `${titleOf(one, 'en')} at ${one.address}, ${praise}`;

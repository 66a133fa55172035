import { shared, type World } from '../World';
import { descriptionOf, type Listing, listingsOf, neighbourOf, titleOf } from './listings';
import { managementOf } from './managedListings';
import { placeWithParents, projectsOf } from './places';
import { referenceOf } from './references';

interface Text {
  text: string;
  locale: string | null;
  brand: string | null;
}

interface Project {
  id?: number;
  name?: string;
  names?: { locale: string; text: string }[];
  property?: { subType?: string; unitType?: string };
  locationLevels?: Record<string, unknown>;
  [detail: string]: unknown;
}

/** What a listing says of itself: the form that the app sends, and gets back. */
export interface ListingForm {
  listingType: { code: string; subTypeCode?: string | null };
  headlines: Text[];
  descriptions: Text[];
  price: { value: number };
  location?: { street?: string | null; address?: { postalCode?: string | null } };
  project: { type: string; metaByType?: Partial<Record<string, Project>> };
  unitDetails?: {
    configuration?: { bedrooms?: number | null; bathrooms?: number | null };
    dimensions?: Partial<Record<'floor' | 'land', { size?: number | null; unit?: string }>>;
    [detail: string]: unknown;
  };
  [section: string]: unknown;
}

/** The code of a type of property by what it is called. */
const subTypes: [name: RegExp, code: string][] = [
  [/HDB/, 'HDB'],
  [/Condominium/, 'CONDO'],
  [/Apartment/, 'APT'],
  [/Serviced/, 'SRES'],
  [/Semi/i, 'SEMI'],
  [/Terrace|Townhouse/, 'TERRA'],
  [/Bungalow|Detached/, 'BUNG'],
  [/Shop Office/, 'SHOPO'],
];

/** The codes of the type of a listing's property, and of the group to which it belongs. */
export function propertyTypeOf(world: World, { propertyType }: Pick<Listing, 'propertyType'>) {
  const shop = world.settings.COUNTRY === 'th' ? 'RET' : 'SHOP';
  const code = subTypes.find(([name]) => name.test(propertyType))?.[1] ?? shop;
  return { code, group: referenceOf(world, 'propertySubtypes', code)?.parent ?? '' };
}

/** What a listing says that was there before the app sent one. */
function firstForm(world: World, one: Listing): ListingForm {
  const market = world.settings.COUNTRY;
  const project = projectsOf(world).find(({ name }) => name === one.name);
  const brand = world.profile === 'orl' ? 'orl' : 'vd';
  const locale = market === 'th' ? 'th' : 'en';
  const unit = market === 'th' ? 'sqm' : 'sqft';
  return {
    listingType: { code: one.type },
    headlines: [{ text: titleOf(one, locale).slice(0, 70), locale, brand }],
    descriptions: [{ text: descriptionOf(one, locale), locale, brand }],
    price: { value: one.price },
    referenceNote: 'Call first',
    location: { street: one.address, address: { postalCode: one.postalCode } },
    project: {
      type: 'verified',
      metaByType: {
        verified: {
          id: project?.id,
          locationId: project?.id,
          property: {
            subType: propertyTypeOf(world, one).code,
            ...(market === 'my' && { unitType: 'INT' }),
          },
        },
      },
    },
    dates: { available: new Date(one.postedAt).toISOString() },
    unitDetails: {
      configuration: { bedrooms: one.bedrooms, bathrooms: one.bathrooms },
      dimensions: {
        floor: { size: one.area, unit },
        ...(one.group === 'L' && { land: { size: Math.round(one.area * 1.3), unit } }),
      },
      isAvailableNow: true,
      ...(one.group === 'C' ? { condition: 'FITT' } : { furnishing: 'PART' }),
      ...(one.type === 'RENT' && one.group !== 'C' && { rentalType: 'UNIT' }),
      ...(market === 'my' && { titleType: { code: 'S' }, isBumiLot: false }),
      ...(one.group === 'H' && publicFlat(one)),
    },
  };
}

const publicFlat = ({ bedrooms }: Listing) => ({
  hdbTypeCode: bedrooms < 3 ? '3A' : '4A',
  sellerResidency: 'SC',
  sellerEthnic: 'CHI',
  quotaEthnic: false,
});

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** What is said anew takes the place of what was said; null takes it away. */
export function merged(old: unknown, changes: unknown): unknown {
  if (!isRecord(old) || !isRecord(changes)) return changes;
  const entries = Object.entries({ ...old, ...changes }).map(([key, value]) => [
    key,
    key in changes ? merged(old[key], value) : value,
  ]);
  return Object.fromEntries(entries.filter(([, value]) => value !== null));
}

class ListingForms {
  private readonly forms = new Map<number, ListingForm>();

  constructor(private readonly world: World) {}

  of(listing: Listing) {
    const form = this.forms.get(listing.id) ?? firstForm(this.world, listing);
    this.forms.set(listing.id, form);
    return form;
  }

  /** A new draft of an agent. */
  add(agentId: number, form: ListingForm) {
    const listings = listingsOf(this.world);
    const listing = { ...neighbourOf(listings[0] as Listing, listings.length, 'DRAFT'), agentId };
    const now = Date.now();
    Object.assign(listing, { photo: '', region: '', district: '', postedAt: now });
    listings.push(listing);
    // Begins now: what is asked of later would come with leads and products.
    managementOf(this.world)(listing);
    this.keep(listing, form);
    return listing;
  }

  keep(listing: Listing, form: ListingForm) {
    this.forms.set(listing.id, form);
    this.show(listing);
  }

  /** Lets the other services know what the form says. */
  private show(listing: Listing) {
    const { listingType, price, location, project, unitDetails } = this.of(listing);
    const meta = project.metaByType?.[project.type];
    const known = projectsOf(this.world).find(({ id }) => id === Number(meta?.id));
    const subType = referenceOf(this.world, 'propertySubtypes', meta?.property?.subType);
    const type = referenceOf(this.world, 'propertyTypes', subType?.parent);
    const { bedrooms, bathrooms } = unitDetails?.configuration ?? {};
    const { floor, land } = unitDetails?.dimensions ?? {};
    Object.assign(listing, {
      type: listingType.code,
      price: price.value,
      name: known?.name ?? meta?.names?.[0]?.text ?? meta?.name ?? '',
      address: location?.street ?? known?.address ?? '',
      postalCode: location?.address?.postalCode ?? known?.postalCode ?? '',
      propertyType: subType?.en ?? listing.propertyType,
      group: type?.parent === 'C' ? 'C' : (type?.code ?? 'N').replace('D', 'L'),
      bedrooms: Math.max(0, bedrooms ?? 0),
      bathrooms: bathrooms ?? 0,
      area: floor?.size ?? land?.size ?? 0,
      updatedAt: Date.now(),
      ...placeOf(this.world, known, meta),
    });
  }
}

type KnownProject = ReturnType<typeof projectsOf>[number];

function placeOf(world: World, known: KnownProject | undefined, meta: Project | undefined) {
  if (known)
    return { region: known.state, district: known.district, lat: known.lat, lon: known.lon };
  const levels = meta?.locationLevels ?? {};
  const smallest = ['level700Id', 'level600Id', 'level500Id', 'level300Id']
    .map((level) => levels[level])
    .find((id) => typeof id === 'string');
  const line = placeWithParents(world, smallest as string | undefined);
  return { region: line[0]?.name ?? '', district: line.at(-1)?.name ?? '' };
}

export const listingFormsOf = shared((world) => new ListingForms(world));

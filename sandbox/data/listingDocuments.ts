import type { Context } from 'hono';
import { shared, type World } from '../World';
import { propertyTypeOf } from './listingForms';
import { descriptionOf, type Listing, listingsOf, neighbourOf, titleOf } from './listings';
import { isTemporary, managementOf } from './managedListings';
import { type Medium, mediaOf, mediaUrl } from './media';
import { projectsOf } from './places';
import { projectPhotosOf } from './projectPhotos';

type Members = Record<string, unknown>;

/** What the listing editor sends and gets back. Members that nobody here knows are kept. */
export interface ListingDocument extends Members {
  id?: number;
  typeCode?: string;
  property?: { id?: number | null; name?: string; typeCode?: string; typeGroup?: string } & Members;
  location?: {
    postalCode?: string;
    streetName1?: string;
    streetNumber?: string;
    latitude?: number;
    longitude?: number;
  } & Members;
  price?: { value?: number } & Members;
  sizes?: {
    bedrooms?: { value?: number };
    bathrooms?: { value?: number };
    floorArea?: { value?: number | string; unit?: string }[];
  } & Members;
  media?: { included?: number[]; excluded?: number[] } & Members;
}

const day = 24 * 60 * 60_000;

const written = (text: string) => text.replaceAll('&', '&amp;');
const read = (text: string) => text.replaceAll('&amp;', '&');

const squareFeet = 10.7639;

/** In Malaysia some agents measure in square metres, and land in acres. */
function sizesOf(world: World, { id, area, group }: Listing) {
  const { COUNTRY } = world.settings;
  const isMetric = COUNTRY === 'th' || (COUNTRY === 'my' && id % 24 < 12);
  const size = COUNTRY === 'my' && isMetric ? Math.round(area / squareFeet) : area;
  const land = COUNTRY === 'my' ? { value: '2.5', unit: 'acre' } : { value: 210, unit: 'sqm' };
  return {
    floorArea: [{ value: size.toLocaleString('en'), unit: isMetric ? 'sqm' : 'sqft' }],
    ...(group === 'L' && { landArea: [land] }),
  };
}

/** In the unit of the market. */
function areaOf(
  world: World,
  { value = 0, unit }: { value?: number | string; unit?: string } = {},
) {
  const size = Number(String(value).replaceAll(',', ''));
  return world.settings.COUNTRY !== 'th' && unit === 'sqm' ? Math.round(size * squareFeet) : size;
}

/** Some values have another form than the editor gives them, and lists without content are left out. */
function firstDocument(world: World, one: Listing): ListingDocument {
  const project = projectsOf(world).find(({ name }) => name === one.name);
  const { code, group } = propertyTypeOf(world, one);
  const [, streetNumber = '', streetName1 = one.address] =
    /^([\d/-]+) (.*)$/.exec(one.address) ?? [];
  const tenureCode = project?.tenure ?? 'F';
  const title = titleOf(one);
  const text = written(descriptionOf(one).replace(' and ', ' & '));
  const headline = written(`Quiet & bright: ${title}`.slice(0, 70));
  return {
    typeCode: one.type,
    property: {
      id: isTemporary(world, one) ? null : (project?.id ?? one.id - 20_000_000),
      name: one.name,
      typeCode: code,
      typeGroup: group,
      typeText: one.propertyType,
      tenureCode,
      developerName: project?.developer,
      floors: project?.floors,
    },
    location: {
      id: project?.id ?? null,
      name: '',
      latitude: one.lat,
      longitude: one.lon,
      postalCode: isTemporary(world, one) ? '' : one.postalCode,
      streetName1,
      streetNumber,
      fullAddress: one.address,
      unit: one.group === 'L' ? '' : '12-34',
      maskLocation: one.group === 'L' || one.group === 'C',
    },
    propertyUnit: { tenureCode, floorPosition: '12', furnishing: 'PART' },
    price: { value: one.price, type: 'ASK' },
    sizes: {
      bedrooms: { value: one.bedrooms },
      bathrooms: { value: one.bathrooms },
      ...sizesOf(world, one),
    },
    dates: { available: { unix: Math.floor((Date.now() - 30 * day) / 1000) } },
    titles: { en: titleOf(one, 'en'), th: titleOf(one, 'th') },
    title,
    localizedTitle: title,
    headline,
    localizedHeadline: headline,
    description: text,
    localizedDescription: text,
    isCommercial: one.group === 'C',
  };
}

const sections = {
  listing: 'UPHO',
  listingFloorplans: 'UFLOO',
  listingVideos: 'UMOV',
  listingVirtualTours: 'UTOUR',
};

const lowQuality = 'This photo is too small or blurred.';

/** A medium as the editor shows it. The name at the end of an address tells its class. */
export function mediaItem(c: Context, medium: Medium) {
  const { id, mediaClass, statusCode, sortOrder, caption, videoEmbedHtml } = medium;
  const address = (view: string) => `${mediaUrl(c, medium, view)}/${mediaClass}.jpg`;
  const isFilm = medium.mediaType !== 'IMAGE';
  return {
    id,
    statusCode,
    sortOrder,
    caption,
    ...(isFilm
      ? {
          thumb: address('thumbnail'),
          ...(videoEmbedHtml ? { embed_html: videoEmbedHtml } : { file: address('original') }),
        }
      : { V150: address('V150'), V550: address('V550') }),
    ...(statusCode === 'SUSP' && { suspReason: lowQuality }),
  };
}

/** The listings as the listing editor has them. */
class ListingDocuments {
  private readonly documents = new Map<number, ListingDocument>();

  constructor(private readonly world: World) {}

  private of(listing: Listing) {
    const document = this.documents.get(listing.id) ?? firstDocument(this.world, listing);
    this.documents.set(listing.id, document);
    return document;
  }

  read(c: Context, listing: Listing, withSuspended: boolean) {
    const { media: kept, ...document } = this.of(listing);
    const media = mediaOf(this.world);
    const items = (mediaClass: string) =>
      media
        .of(listing.id, mediaClass)
        .filter(({ statusCode }) => withSuspended || statusCode !== 'SUSP')
        .map((medium) => mediaItem(c, medium));
    const photos = media.of(listing.id, 'UPHO');
    const cover = photos.find(({ isCover }) => isCover) ?? photos[0];
    const excluded = kept?.excluded ?? [];
    const library = document.property?.id
      ? projectPhotosOf(this.world, document.property.id).filter(({ id }) => !excluded.includes(id))
      : [];
    const { expiresAt, products } = managementOf(this.world)(listing);
    return {
      ...document,
      id: listing.id,
      statusCode: listing.status,
      dates: { ...(document.dates as object), expiry: { unix: Math.floor(expiresAt / 1000) } },
      products,
      media: {
        ...kept,
        ...Object.fromEntries(
          Object.entries(sections)
            .map(([section, mediaClass]) => [section, items(mediaClass)] as const)
            .filter(([, shown]) => shown.length > 0),
        ),
        ...(library.length > 0 && { property: library.map((medium) => mediaItem(c, medium)) }),
        ...(cover && { cover: mediaItem(c, cover) }),
      },
    };
  }

  /** A new draft of an agent. */
  add(agentId: number, document: ListingDocument) {
    const listings = listingsOf(this.world);
    const listing = { ...neighbourOf(listings[0] as Listing, listings.length, 'DRAFT'), agentId };
    Object.assign(listing, { photo: '', region: '', district: '', postedAt: Date.now() });
    listings.push(listing);
    // Begins now: what is asked of later would come with leads and products.
    managementOf(this.world)(listing);
    this.keep(listing, document);
    return listing;
  }

  /** Keeps a document, and lets the other services know what it says. */
  keep(listing: Listing, document: ListingDocument) {
    this.documents.set(listing.id, document);
    const { property, location, sizes, price, typeCode } = document;
    const address = [location?.streetNumber, location?.streetName1].filter(Boolean).join(' ');
    const project = projectsOf(this.world).find(({ id }) => id === property?.id);
    Object.assign(listing, {
      type: typeCode === 'RENT' || typeCode === 'ROOM' ? 'RENT' : 'SALE',
      name: read(property?.name ?? listing.name),
      address: address || listing.address,
      postalCode: location?.postalCode ?? '',
      lat: location?.latitude ?? listing.lat,
      lon: location?.longitude ?? listing.lon,
      bedrooms: Math.max(0, sizes?.bedrooms?.value ?? 0),
      bathrooms: sizes?.bathrooms?.value ?? 0,
      area: areaOf(this.world, sizes?.floorArea?.[0]),
      price: price?.value ?? 0,
      updatedAt: Date.now(),
      ...(project && {
        region: project.state,
        district: project.district,
        propertyType: project.propertyType,
      }),
    });
  }
}

export const listingDocumentsOf = shared((world) => new ListingDocuments(world));

import type { ListingCreationEntity } from '@core/local-database';
import { openDraft } from '../../draft/testing/openDraft';
import type { ProjectDetails } from '../project/ProjectDetails';
import { ListingRepository } from './ListingRepository';

type Answers = Partial<ListingCreationEntity>;

const filled: Answers = {
  projectCategoryTypeCode: 'R',
  listingTypeCode: 'SALE',
  listingTypeSubTypeCode: 'AUC',
  auctionDateToggled: true,
  datesAvailable: new Date(),
  projectIsVerified: true,
  projectType: 'verified',
  projectName: 'Seri Kiara',
  state: 'selangor',
  stateText: 'Selangor',
  city: 'puchong',
  township: 'bandar-puteri',
  latitude: 3.02,
  titleType: 'S',
  bumiLot: 'null',
  unitDetailsFloorSizeValue: 990,
  unitDetailsBedrooms: 3,
  unitDetailsFurnishing: 'FULL',
  unitDetailsFeatures: 'BALC',
  priceValue: 500_000,
  mediaExcluded: [4],
};
const project: ProjectDetails = {
  name: 'Gurney Bay',
  title_code: { code: 1 },
  bumi_discount: false,
  developer: { name: '' },
  developer_name: 'Harbour Land',
};

test.each<[string, (listings: ListingRepository, id: string) => Promise<unknown>, Answers]>([
  [
    'another category asks for place, unit and price again, and keeps the size',
    (listings, id) => listings.updateCategoryType(id, 'C'),
    {
      projectCategoryTypeCode: 'C',
      projectIsVerified: false,
      projectName: '',
      locationMaskUnitNumber: true,
      mediaExcluded: [],
      state: null,
      priceValue: null,
      unitDetailsBedrooms: null,
      township: null,
      titleType: null,
      unitDetailsFloorSizeValue: 990,
    },
  ],
  [
    'another type of listing is no auction, and is priced and furnished anew',
    (listings, id) => listings.updateListingType(id, 'RENT'),
    {
      listingTypeSubTypeCode: null,
      auctionDateToggled: false,
      unitDetailsFurnishing: null,
      unitDetailsFeatures: null,
      priceValue: null,
      unitDetailsBedrooms: 3,
      state: 'selangor',
    },
  ],
  [
    'a room has no size of the whole unit',
    (listings, id) => listings.updateRentalType(id, 'ROOM'),
    {
      unitDetailsFloorSizeValue: null,
      unitDetailsFeatures: null,
      unitDetailsBedrooms: 3,
      unitDetailsFurnishing: 'FULL',
    },
  ],
  [
    'an auction that is called off leaves the sale',
    (listings, id) => listings.updateAuctionToggled(id, false),
    { auctionDateToggled: false, listingTypeSubTypeCode: null, datesAvailable: null },
  ],
  [
    'an auction has no availability',
    (listings, id) => listings.updateAuctionToggled(id, true),
    { listingTypeSubTypeCode: 'AUC', datesAvailable: null },
  ],
  [
    'a place that is wiped takes its project along',
    (listings, id) => listings.clearLocationFields(id),
    { projectName: '', state: null, titleType: null, projectType: 'verified' },
  ],
  [
    'another state has other cities',
    (listings, id) => listings.updateState(id, 'johor'),
    { state: 'johor', stateText: null, city: null, township: null },
  ],
  [
    'the same state has the same',
    (listings, id) => listings.updateState(id, 'selangor'),
    { city: 'puchong', stateText: 'Selangor' },
  ],
  [
    'another city has other townships',
    (listings, id) => listings.updateCity(id, 'ampang'),
    { state: 'selangor', city: 'ampang', township: null, latitude: 3.02 },
  ],
  [
    'without a project, another city is another point on the map',
    async (listings, id) => {
      await listings.updateProjectIsVerified(id, false);
      await listings.updateCity(id, 'ampang');
    },
    { city: 'ampang', latitude: null },
  ],
  [
    'a project says what the agent has not said yet',
    (listings, id) => listings.updateProjectData(id, project),
    {
      propertyName: 'Gurney Bay',
      titleType: 'S',
      bumiLot: 'false',
      developerName: 'Harbour Land',
      state: null,
      mediaExcluded: [],
    },
  ],
  [
    'a unit that is free since today is available now',
    (listings, id) => listings.updateAvailable(id, new Date()),
    { unitDetailsIsAvailableNow: true },
  ],
  [
    'a unit that will be free is not',
    (listings, id) => listings.updateAvailable(id, new Date(Date.now() + 48 * 3_600_000)),
    { unitDetailsIsAvailableNow: false },
  ],
])('%s', async (_, change, expected) => {
  const { container, draft, id } = await openDraft(filled);

  await change(container.get(ListingRepository), id);

  expect(await draft()).toMatchObject(expected);
});

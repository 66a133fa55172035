import { BuildProfile } from '@core/env';
import type { ReferenceDataEntity } from '@core/local-database';
import { succeededOr } from '@core/result';
import {
  BlockFill,
  BlockOutline,
  HomeDoorHouseFill,
  HomeDoorHouseOutline,
  HomeRoofHouseFill,
  HomeRoofHouseOutline,
  OptionToBuyFill,
  OptionToBuyOutline,
  RentKeyFill,
  RentKeyOutline,
  RoomRoomForRentRoomOnlyFill,
  RoomRoomForRentRoomOnlyOutline,
  TagSaleSellForSaleFill,
  TagSaleSellForSaleOutline,
  type TesselIcon,
} from '@tessel/icons';
import { atom } from 'jotai';
import { listingAtom } from '../../../draft/listingAtoms';
import {
  buildProfileAtom,
  getFieldOptions,
  referencesOf,
  withoutLongTerms,
} from '../../../draft/state';

export const listingTypeReferencesDataResultAtom = referencesOf(
  'propertyCategories',
  'listingTypes',
  'rentalTypes',
  'leaseTerms',
);

const entriesOf = (type: string) =>
  atom((get) => getFieldOptions(type, succeededOr(get(listingTypeReferencesDataResultAtom), [])));

interface Look {
  checkedIcon: TesselIcon;
  uncheckedIcon: TesselIcon;
  testId?: string;
  /** The key of what is said about the option. */
  caption?: string;
}

/** The entries of a list as tiles. The looks go by their places; further entries take the last. */
const tilesOf = (type: string, looks: [Look, ...Look[]]) => {
  const entriesAtom = entriesOf(type);
  return atom((get) =>
    get(entriesAtom).map(({ code, description }: ReferenceDataEntity, place) => ({
      code,
      title: description,
      testId: description.toLowerCase().replace(/\s/g, '-'),
      ...(looks[place] ?? looks.at(-1) ?? looks[0]),
    })),
  );
};

export const categoryTypeAtom = tilesOf('propertyCategories', [
  {
    checkedIcon: HomeDoorHouseFill,
    uncheckedIcon: HomeDoorHouseOutline,
    caption: 'residential_caption',
  },
  { checkedIcon: BlockFill, uncheckedIcon: BlockOutline, caption: 'commercial_caption' },
]);

export const listingTypeAtom = tilesOf('listingTypes', [
  { checkedIcon: TagSaleSellForSaleFill, uncheckedIcon: TagSaleSellForSaleOutline },
  { checkedIcon: RentKeyFill, uncheckedIcon: RentKeyOutline },
  { checkedIcon: OptionToBuyFill, uncheckedIcon: OptionToBuyOutline },
]);

export const rentalTypeAtom = tilesOf('rentalTypes', [
  { checkedIcon: HomeRoofHouseFill, uncheckedIcon: HomeRoofHouseOutline, testId: 'entire-unit' },
  {
    checkedIcon: RoomRoomForRentRoomOnlyFill,
    uncheckedIcon: RoomRoomForRentRoomOnlyOutline,
    testId: 'room-only',
  },
]);

export type Tile = ReturnType<typeof listingTypeAtom.read>[number];

const leaseTermsAtom = entriesOf('leaseTerms');
/** Only commercial property in Singapore is let for longer than three years. */
export const leaseTermAtom = atom((get) => {
  const isLong =
    get(buildProfileAtom) === BuildProfile.Singapore &&
    get(listingAtom)?.projectCategoryTypeCode === 'C';
  const terms = get(leaseTermsAtom);
  return (isLong ? terms : terms.flatMap(withoutLongTerms)).map(({ code, description }) => ({
    code,
    description,
  }));
});

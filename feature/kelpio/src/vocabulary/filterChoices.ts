import { LandedTypeEnum, type PropertyType } from './propertyTypes';

type ValueOf<Table> = Table[keyof Table];

export const BuildingCategory = {
  Any: 'any_building_type',
  Landed: 'landed',
  NonLanded: 'nonLanded',
} as const;
export type BuildingCategory = ValueOf<typeof BuildingCategory>;

export const categoryToLandedType = {
  [BuildingCategory.Any]: undefined,
  [BuildingCategory.Landed]: LandedTypeEnum.Landed,
  [BuildingCategory.NonLanded]: LandedTypeEnum.NonLanded,
} as const;

/** Every type of a category, or one type. */
export const LandedBuildingType = { All: 'allLanded' } as const;
export const NonLandedBuildingType = { All: 'allNonLanded' } as const;
export type BuildingType =
  PropertyType | typeof LandedBuildingType.All | typeof NonLandedBuildingType.All;

/** What stands for every type of a category. */
export const allTypesOf: Record<BuildingCategory, BuildingType> = {
  [BuildingCategory.Any]: LandedBuildingType.All,
  [BuildingCategory.Landed]: LandedBuildingType.All,
  [BuildingCategory.NonLanded]: NonLandedBuildingType.All,
};

export const Tenure = {
  Any: 'any_tenure',
  Freehold: 'freehold',
  Leasehold: 'leasehold',
} as const;
export type Tenure = ValueOf<typeof Tenure>;

const counts = { One: '1', Two: '2', Three: '3', Four: '4', FivePlus: '5+' } as const;
export const Rooms = { Any: 'any_rooms', ...counts } as const;
export type Rooms = ValueOf<typeof Rooms>;
export const Floors = { Any: 'any_floors', ...counts } as const;
export type Floors = ValueOf<typeof Floors>;

export const DateRangePreset = {
  AllTime: 'allTime',
  ThreeMonths: '3months',
  SixMonths: '6months',
  OneYear: '1year',
  TwoYears: '2years',
} as const;
export type DateRangePreset = ValueOf<typeof DateRangePreset>;

/** The text of a choice: those that narrow nothing are called "any" in every group. */
const labelKeyOf =
  (group: string) =>
  (choice: string): string =>
    `filters.${group}.${choice.startsWith('any_') ? 'any' : choice}`;

export const roomsLabelKey = labelKeyOf('rooms');
export const floorsLabelKey = labelKeyOf('floors');
export const tenureLabelKey = labelKeyOf('tenure');
export const categoryLabelKey = labelKeyOf('buildingType');
export const buildingTypeLabelKey = (type: BuildingType) =>
  type === LandedBuildingType.All || type === NonLandedBuildingType.All
    ? `filters.buildingType.${type}`
    : `enums.propertyType.${type}`;

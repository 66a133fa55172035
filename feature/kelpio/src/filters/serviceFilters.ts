import {
  BuildingCategory,
  type BuildingType,
  categoryToLandedType,
  Floors,
  LandedBuildingType,
  NonLandedBuildingType,
  Rooms,
  Tenure,
} from '../vocabulary/filterChoices';
import { propertyTypeMap, type Sector, toPropertyTypeEnum } from '../vocabulary/propertyTypes';
import type {
  CommonFilters,
  LandedTransactionFilters,
  ProjectFilters,
  TransactionFilters,
  TransactionProject,
} from './records';

type Value = string | number | boolean;
interface Condition {
  eq?: Value;
  in?: readonly Value[];
  gte?: Value;
  lte?: Value;
}

/** What the service is asked to narrow by: field names with conditions. */
export type ServiceFilters = Partial<Record<string, Condition>>;

const eq = (value?: Value): Condition | undefined =>
  value === undefined || value === '' ? undefined : { eq: value };

const oneOf = (values?: readonly Value[]): Condition | undefined =>
  values?.length ? { in: values } : undefined;

/** Inclusive bounds, given as decimal texts. */
const between = (min = '', max = ''): Condition | undefined =>
  min || max ? { ...(min && { gte: Number(min) }), ...(max && { lte: Number(max) }) } : undefined;

/** A condition that does not apply is left out. */
const filtersOf = (conditions: ServiceFilters): ServiceFilters =>
  Object.fromEntries(Object.entries(conditions).filter(([, condition]) => condition));

interface Building {
  buildingCategory?: BuildingCategory;
  buildingType?: BuildingType;
}

/** The property types behind a choice of buildings; nothing when any will do. */
export function resolvePropertyTypes(
  { buildingCategory = BuildingCategory.Any, buildingType = LandedBuildingType.All }: Building,
  sector: Sector,
) {
  const landedType = categoryToLandedType[buildingCategory];
  if (!landedType) return undefined;
  return buildingType === LandedBuildingType.All || buildingType === NonLandedBuildingType.All
    ? propertyTypeMap[sector][landedType]
    : [buildingType];
}

const chosenTypes = (building: Building, sector: Sector): Condition | undefined => {
  const types = resolvePropertyTypes(building, sector);
  return types && { in: types }; // none at all is a condition too
};

const tenureOf = (tenure: Tenure = Tenure.Any) =>
  tenure === Tenure.Any ? undefined : eq(tenure.toUpperCase());

interface Window {
  contractDateFrom: string;
  contractDateTo: string;
}

const salesOf = ({ sector, qualityFlag }: CommonFilters, dates: Window): ServiceFilters => ({
  mySector: eq(sector),
  contractDate: { gte: dates.contractDateFrom, lte: dates.contractDateTo },
  qualityFlag: eq(qualityFlag),
});

export const toMarketShareFilters = (common: CommonFilters, filters: ProjectFilters) =>
  filtersOf({
    ...salesOf(common, filters),
    state: eq(common.state),
    city: eq(common.city),
    propertyTypeEnum: chosenTypes(filters, common.sector),
    landedType: eq(categoryToLandedType[filters.buildingCategory]),
    transactedPrice: between(filters.priceMin, filters.priceMax),
    tenureType: tenureOf(filters.tenure),
  });

/** "5+" stands for each such count that there is. */
function counted<Count extends Value>(
  choice: Rooms | Floors | undefined,
  available: readonly Count[],
  toCount: (text: string) => Count,
) {
  if (!choice || choice === Rooms.Any || choice === Floors.Any) return undefined;
  return choice === Rooms.FivePlus
    ? oneOf(available.filter((count) => Number(count) >= 5))
    : eq(toCount(choice));
}

/** The sales of one place, for the list as well as for the median prices. */
export function toTransactionFilters(
  common: CommonFilters,
  filters: TransactionFilters | LandedTransactionFilters,
  project: TransactionProject,
  availableBedrooms: readonly string[] = [],
  availableFloors: readonly number[] = [],
) {
  const { sector } = common;
  const isAgriculture = sector === 'AGRICULTURE';
  const building = { ...project, ...filters };
  const hasChoice = (building.buildingCategory ?? BuildingCategory.Any) !== BuildingCategory.Any;
  const types = hasChoice
    ? resolvePropertyTypes(building, sector)
    : project.propertyType?.map(toPropertyTypeEnum);
  const floors = 'floors' in filters ? filters.floors : undefined;

  return filtersOf({
    ...salesOf(common, filters),
    state: eq(project.state || common.state),
    city: eq(project.city || common.city),
    projectName: eq(project.projectName),
    bedrooms: counted(filters.rooms, availableBedrooms, String),
    myNoStorey: counted(floors, availableFloors, Number),
    landAreaSqft: between(filters.landAreaMin, filters.landAreaMax),
    propertyTypeEnum: isAgriculture ? undefined : oneOf(types),
    cropType: isAgriculture ? oneOf(project.cropType) : undefined,
    transactedPrice: between(project.priceMin, project.priceMax),
    tenureType: tenureOf(building.tenure),
  });
}

/** The place and the filters of a screen, to which the choices that it offers are fitted. */
export type PlaceFilters = CommonFilters & Window & Building & { projectName?: string };

const placeOf = (place: PlaceFilters): ServiceFilters => ({
  ...salesOf(place, place),
  state: eq(place.state),
  city: eq(place.city),
  projectName: eq(place.projectName),
});

/** For the sizes and types that there are in a place. */
export const toPlaceMetadataFilters = (place: PlaceFilters) =>
  filtersOf({ ...placeOf(place), propertyTypeEnum: chosenTypes(place, place.sector) });

export const toStateMetadataFilters = ({ qualityFlag }: Pick<CommonFilters, 'qualityFlag'>) =>
  filtersOf({ qualityFlag: eq(qualityFlag) });

export const toCityMetadataFilters = ({
  qualityFlag,
  state,
}: Pick<CommonFilters, 'qualityFlag'> & { state: string }): ServiceFilters => ({
  qualityFlag: { eq: qualityFlag },
  state: { eq: state },
});

type ValueOf<Table> = Table[keyof Table];

/** The market in which a sale was made. */
export const SalesMySectorEnum = {
  Residential: 'RESIDENTIAL',
  Land: 'LAND',
  Industrial: 'INDUSTRIAL',
  Commercial: 'COMMERCIAL',
  Agriculture: 'AGRICULTURE',
} as const;
export type Sector = ValueOf<typeof SalesMySectorEnum>;

export const SalesMyPropertyTypeEnum = {
  TerraceHouse: 'TERRACE_HOUSE',
  DetachedPlot: 'DETACHED_PLOT',
  SemiD: 'SEMI_D',
  Apartment: 'APARTMENT',
  Shoplot: 'SHOPLOT',
  Condominium: 'CONDOMINIUM',
  Flat: 'FLAT',
  Bungalow: 'BUNGALOW',
  DevelopmentLand: 'DEVELOPMENT_LAND',
  ServiceResidence: 'SERVICE_RESIDENCE',
  VacantLand: 'VACANT_LAND',
  TerraceFactory: 'TERRACE_FACTORY',
  Office: 'OFFICE',
  TerracePlot: 'TERRACE_PLOT',
  ClusterHouse: 'CLUSTER_HOUSE',
  ShopUnit: 'SHOP_UNIT',
  SemidPlot: 'SEMI_D_PLOT',
  SemidFactory: 'SEMI_D_FACTORY',
  TownHouse: 'TOWN_HOUSE',
  DetachedFactory: 'DETACHED_FACTORY',
  RetailUnit: 'RETAIL_UNIT',
  MultiStoreyFactory: 'MULTI_STOREY_FACTORY',
  Others: 'OTHERS',
  Warehouse: 'WAREHOUSE',
  IndustrialComplex: 'INDUSTRIAL_COMPLEX',
} as const;
export type PropertyType = ValueOf<typeof SalesMyPropertyTypeEnum>;

export const LandedTypeEnum = { Landed: 'LANDED', NonLanded: 'NON-LANDED' } as const;
export type LandedType = ValueOf<typeof LandedTypeEnum>;

const type = SalesMyPropertyTypeEnum;

/** Which types of a sector stand on land of their own, in the order in which they are offered. */
export const propertyTypeMap: Record<Sector, Record<LandedType, readonly PropertyType[]>> = {
  RESIDENTIAL: {
    LANDED: [
      type.Bungalow,
      type.ClusterHouse,
      type.Others,
      type.SemiD,
      type.TerraceHouse,
      type.TownHouse,
    ],
    'NON-LANDED': [type.Apartment, type.Condominium, type.Flat, type.ServiceResidence],
  },
  COMMERCIAL: {
    LANDED: [type.Others, type.Shoplot],
    'NON-LANDED': [type.Office, type.RetailUnit, type.Shoplot, type.ShopUnit],
  },
  INDUSTRIAL: {
    LANDED: [
      type.DetachedFactory,
      type.MultiStoreyFactory,
      type.Others,
      type.SemidFactory,
      type.TerraceFactory,
      type.Warehouse,
    ],
    'NON-LANDED': [type.IndustrialComplex],
  },
  LAND: {
    LANDED: [
      type.DetachedPlot,
      type.DevelopmentLand,
      type.Others,
      type.SemidPlot,
      type.TerracePlot,
      type.VacantLand,
    ],
    'NON-LANDED': [],
  },
  AGRICULTURE: { LANDED: [type.Others], 'NON-LANDED': [] },
};

/** The service's records spell the types with blanks and hyphens as well. */
export const toPropertyTypeEnum = (text: string) => text.replace(/[\s-]/g, '_');

/** A project with any landed type is a landed one. */
export function determineLandedType(types: readonly string[], sector: Sector): LandedType {
  const { LANDED: landed, 'NON-LANDED': others } = propertyTypeMap[sector];
  const isLanded = types.map(toPropertyTypeEnum).some((one) => landed.some((own) => own === one));
  return isLanded || others.length === 0 ? LandedTypeEnum.Landed : LandedTypeEnum.NonLanded;
}

export const getAvailableBuildingTypes = (
  sector: Sector,
  landedType: LandedType,
  available: readonly string[],
) => propertyTypeMap[sector][landedType].filter((one) => available.includes(one));

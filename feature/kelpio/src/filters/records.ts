import { getDefaultDateFrom, getDefaultDateTo, getPreviousQuarterDates } from '../dates';
import {
  BuildingCategory,
  type BuildingType,
  Floors,
  LandedBuildingType,
  Rooms,
  Tenure,
} from '../vocabulary/filterChoices';
import { type LandedType, SalesMySectorEnum, type Sector } from '../vocabulary/propertyTypes';

/** What every screen is narrowed by. Places are spelt as the service spells them. */
export interface CommonFilters {
  sector: Sector;
  /** Only sales whose record is complete. */
  qualityFlag: boolean;
  state?: string;
  city?: string;
}

interface Dates {
  contractDateFrom: string;
  contractDateTo: string;
}

/** A bound is a decimal text, empty where there is none. */
export interface ProjectFilters extends Dates {
  buildingCategory: BuildingCategory;
  buildingType: BuildingType;
  tenure: Tenure;
  priceMin: string;
  priceMax: string;
}

/** Of a project without land of its own. */
export interface TransactionFilters extends Dates {
  rooms: Rooms;
  /** In square feet. */
  landAreaMin: string;
  landAreaMax: string;
}

export interface LandedTransactionFilters extends TransactionFilters {
  buildingCategory: BuildingCategory;
  buildingType: BuildingType;
  tenure: Tenure;
  floors: Floors;
}

/** The place whose transactions are shown, with what narrowed the list that it was chosen from. */
export interface TransactionProject
  extends Partial<
    Pick<ProjectFilters, 'buildingCategory' | 'buildingType' | 'tenure' | 'priceMin' | 'priceMax'>
  > {
  landedType?: LandedType;
  projectName?: string;
  state?: string;
  city?: string;
  /** The types of the project itself. */
  propertyType?: string[];
  cropType?: string[];
}

const pastYear: Dates = {
  contractDateFrom: getDefaultDateFrom(),
  contractDateTo: getDefaultDateTo(),
};
const anyBuilding = {
  buildingCategory: BuildingCategory.Any,
  buildingType: LandedBuildingType.All,
  tenure: Tenure.Any,
};

export const COMMON_FILTER_DEFAULTS: CommonFilters = {
  sector: SalesMySectorEnum.Residential,
  qualityFlag: true,
};
export const PROJECT_FILTER_DEFAULTS: ProjectFilters = {
  ...pastYear,
  ...anyBuilding,
  priceMin: '',
  priceMax: '',
};
export const TRANSACTION_FILTER_DEFAULTS: TransactionFilters = {
  ...pastYear,
  rooms: Rooms.Any,
  landAreaMin: '',
  landAreaMax: '',
};
export const LANDED_TRANSACTION_FILTER_DEFAULTS: LandedTransactionFilters = {
  ...TRANSACTION_FILTER_DEFAULTS,
  ...anyBuilding,
  floors: Floors.Any,
};

const [startDate, endDate] = getPreviousQuarterDates();
export const TRENDING_PROJECTS_DEFAULTS = { startDate, endDate };

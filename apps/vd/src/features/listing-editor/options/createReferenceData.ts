import type { AppState } from '@vd/domain/AppState';
import { ReferenceDataCodeType } from '../editorEnums';
import {
  BumiLotOptions,
  CommercialListingTypeReferenceData,
  FieldReferenceData,
  GeoAreas,
  GeoDistrictsReferenceData,
  GeoRegionsReferenceData,
  HighCeilingOptions,
  LimitedFloors,
  LiveTourOptions,
  LocationTenureOptions,
  ParentReferenceData,
  RampOptions,
  TitleTypeOptional,
} from './optionSources';
import { ReferenceData } from './ReferenceData';

const sources: Record<ReferenceDataCodeType, typeof ReferenceData> = {
  [ReferenceDataCodeType.Blank]: ReferenceData,
  [ReferenceDataCodeType.BumiLot]: BumiLotOptions,
  [ReferenceDataCodeType.CommercialListingType]: CommercialListingTypeReferenceData,
  [ReferenceDataCodeType.DependentOnParent]: ParentReferenceData,
  [ReferenceDataCodeType.Field]: FieldReferenceData,
  [ReferenceDataCodeType.GeoAreas]: GeoAreas,
  [ReferenceDataCodeType.GeoDistricts]: GeoDistrictsReferenceData,
  [ReferenceDataCodeType.GeoRegions]: GeoRegionsReferenceData,
  [ReferenceDataCodeType.HighCeiling]: HighCeilingOptions,
  [ReferenceDataCodeType.LimitedFloors]: LimitedFloors,
  [ReferenceDataCodeType.LiveTour]: LiveTourOptions,
  [ReferenceDataCodeType.LocationTenure]: LocationTenureOptions,
  [ReferenceDataCodeType.Ramp]: RampOptions,
  [ReferenceDataCodeType.TitleTypeOptional]: TitleTypeOptional,
};

/** Where the options of a field come from. */
export const createReferenceData = (
  code: string,
  parentCode: string | undefined,
  appStateStore: Pick<AppState, 'locale'>,
  codeType: ReferenceDataCodeType = ReferenceDataCodeType.Blank,
) => new sources[codeType](code, codeType, parentCode, appStateStore);

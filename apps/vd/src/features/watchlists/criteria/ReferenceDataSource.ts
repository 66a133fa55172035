import type { Option } from '@vd/kit/selection-list/options';
import type { OptionNode } from './optionLists';

export interface District extends Option {
  areas?: readonly Option[];
}

/** The choices and places that the service of listings knows. Each request may fail. */
export interface ReferenceDataSource {
  getListingReferenceData(): Promise<Readonly<Record<string, readonly OptionNode[]>>>;
  getRegions(): Promise<readonly Option[]>;
  /** Of every region unless one is named. */
  getDistricts(region?: string, withAreas?: boolean): Promise<readonly District[]>;
  getEstates(): Promise<readonly Option[]>;
}

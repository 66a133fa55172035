import { injects } from '@core/injection';
import { WrapperListingsApi } from './WrapperListingsApi';

export interface ReferenceEntry {
  code: string;
  description: string;
  parentCode?: string;
  parentName?: string;
}

/** What can be chosen for the fields of a listing, by the name of the table. */
export type ReferenceTables = Partial<Record<string, ReferenceEntry[]>>;

export class ReferenceApi {
  constructor(private readonly api: WrapperListingsApi) {}

  getReference() {
    return this.api.get('v1/references').json<ReferenceTables>();
  }
}
injects(ReferenceApi, [WrapperListingsApi], 'Singleton');

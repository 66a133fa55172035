import type { ReferenceDataItem } from '@vd/domain/reference-data/ReferenceDataItem';
import type { ListingDocument } from '../document/ListingDocument';
import { ReferenceData, readCode } from './ReferenceData';

/** Says in the rules that a place does not depend on another. */
const NO_PARENT = 'blank';

export class FieldReferenceData extends ReferenceData {
  async getOptions(_listing: ListingDocument) {
    return this.code ? this.getReferenceData() : [];
  }
}

export class ParentReferenceData extends ReferenceData {
  getOptions(listing: ListingDocument) {
    return this.getParentReferenceData(listing);
  }
}

export class GeoRegionsReferenceData extends ReferenceData {
  getOptions(_listing: ListingDocument) {
    return this.referenceDataService.getRegions().catch(() => []);
  }
}

export class GeoDistrictsReferenceData extends ReferenceData {
  async getOptions(listing: ListingDocument) {
    const region = readCode(listing, this.code);
    if (this.code !== NO_PARENT && !region) return [];
    return this.referenceDataService.getDistricts(region).catch(() => []);
  }
}

export class GeoAreas extends ReferenceData {
  async getOptions(listing: ListingDocument) {
    const district = readCode(listing, this.code);
    return district ? this.referenceDataService.getAreas(district).catch(() => []) : [];
  }
}

export class CommercialListingTypeReferenceData extends ReferenceData {
  async getOptions(_listing: ListingDocument) {
    return (await this.getReferenceData()).filter(({ code }) => code !== 'ROOM');
  }
}

export class LocationTenureOptions extends ReferenceData {
  async getOptions(_listing: ListingDocument) {
    return (await this.getReferenceData()).filter(({ code }) => code !== 'B');
  }
}

export class TitleTypeOptional extends ReferenceData {
  async getOptions(_listing: ListingDocument) {
    return [...(await this.getReferenceData()), { code: 'NA', description: 'Unspecified' }];
  }
}

/** A unit lies on a floor that its building has. */
export class LimitedFloors extends ReferenceData {
  async getOptions({ property }: ListingDocument) {
    const options = await this.getReferenceData();
    if (!property?.floors) return options;
    const highest = Number.parseInt(String(property.floors), 10);
    return options.filter(({ code }) => Number.parseInt(code, 10) <= highest);
  }
}

const options = (texts: Record<string, string>): ReferenceDataItem[] =>
  Object.entries(texts).map(([code, description]) => ({ code, description }));

export class LiveTourOptions extends ReferenceData {
  async getOptions(_listing: ListingDocument) {
    return this.referenceDataService.appStateStore.locale === 'th'
      ? options({
          AVAILABLE: 'ใช่ นัดดูโครงการแบบวีดีโอไลฟ์ได้',
          UNAVAILABLE: 'ไม่ใช่ นัดดูโครงการแบบวีดีโอไลฟ์ไม่ได้',
        })
      : options({
          AVAILABLE: 'Yes, I am available for live viewing via video call',
          UNAVAILABLE: 'No, not available',
        });
  }
}

export class BumiLotOptions extends ReferenceData {
  async getOptions(_listing: ListingDocument) {
    return options({
      NON_BUMI_LOT: 'Non-bumi Lot',
      BUMI_LOT: 'Bumi Lot',
      NONE: "Don't Specify",
    });
  }
}

export class RampOptions extends ReferenceData {
  async getOptions(_listing: ListingDocument) {
    return options({ YES: 'Yes', NO: 'No' });
  }
}

export class HighCeilingOptions extends ReferenceData {
  async getOptions(_listing: ListingDocument) {
    return options({ YES: 'Yes (>= 6 meters)', NO: 'No (< 6 meters)' });
  }
}

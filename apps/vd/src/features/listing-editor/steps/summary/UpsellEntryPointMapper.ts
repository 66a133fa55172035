import { eventPayLoad } from '@vd/domain/analytics/eventPayLoad';
import { BaseMapper } from '@vd/domain/listing/analytics/BaseMapper';
import type { ManagedListing } from '@vd/domain/listing/ManagedListing';

interface ProductCheck {
  product: string;
  eligible?: boolean;
  errors?: { code?: string | number; message?: string }[];
}

interface Upsell {
  data: ProductCheck[];
  listing: Pick<ManagedListing, 'id' | 'typeCode'>;
  /** Nothing can be offered, whatever the checks say. */
  invalidCase?: boolean;
}

const nameOf = ({ product }: ProductCheck) =>
  product === 'zippon' ? 'ZIPPON' : 'PROMOTED LISTING';

export class UpsellEntryPointMapper extends BaseMapper {
  map({ data, listing, invalidCase }: Upsell) {
    const isOffered = (check: ProductCheck) => Boolean(check.eligible) && !invalidCase;
    const reasonOf = (product: string) =>
      data.filter((check) => check.product === product).at(-1)?.errors?.[0];
    const zippon = reasonOf('zippon');
    const promotedListing = reasonOf('promoted-listing');
    return {
      ...eventPayLoad({
        eligible_for_upsell: data.filter(isOffered).map(nameOf),
        ineligible_for_upsell: data.filter((check) => !isOffered(check)).map(nameOf),
        reason_code_zippon: zippon?.code ?? null,
        reason_text_zippon: zippon?.message ?? null,
        reason_code_pl: promotedListing?.code ?? null,
        reason_text_pl: promotedListing?.message ?? null,
      }),
      listingID: String(listing.id),
      listingType: listing.typeCode,
    };
  }
}

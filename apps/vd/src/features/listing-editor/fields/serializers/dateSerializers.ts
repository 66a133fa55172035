import { write } from '@vd/domain/reference-data/jsonPath';
import dayjs from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import type { ListingDocument } from '../../document/ListingDocument';
import { FieldSerializer } from './FieldSerializer';

dayjs.extend(customParseFormat);

/** As the agent reads and enters dates. */
const FORM_DATE_FORMAT = 'DD/MM/YYYY';

const localFormat = 'YYYY-MM-DDTHH:mm:ss';

/** A day to come. One that is over says nothing any more. */
export class DateSerializer extends FieldSerializer {
  deserialize(listing: ListingDocument) {
    const { unix, date } = (this.read(listing) ?? {}) as { unix?: unknown; date?: unknown };
    if (typeof unix !== 'number' || unix * 1000 <= Date.now()) return undefined;
    // On a phone of another time zone the same moment may lie on another day.
    const [day] = /^\d{4}-\d\d-\d\d(?=$|T[\d:]+$)/.exec(String(date)) ?? [];
    return (day ? dayjs(day) : dayjs.unix(unix)).format(FORM_DATE_FORMAT);
  }

  serialize(listing: ListingDocument, value: unknown) {
    const day = typeof value === 'string' ? dayjs(value, FORM_DATE_FORMAT, true) : undefined;
    if (!day?.isValid()) return this.store(listing, null);
    this.store(listing, { unix: day.unix(), date: day.format(localFormat) });
    return value;
  }
}

/** Whether a unit can be had now ("0") or later ("1"). */
export class AvailabilityStatusSerializer extends FieldSerializer {
  deserialize(listing: ListingDocument) {
    const { unix, date } = listing.dates?.available ?? {};
    if (unix != null && date != null && dayjs(date).isAfter(dayjs())) return '1';
    write(listing, '$.dates.available.unix', dayjs().startOf('day').unix());
    write(listing, '$.dates.timezone', 'Asia/Singapore');
    return '0';
  }

  serialize(listing: ListingDocument, value: unknown) {
    if (value === '1') {
      const tomorrow = dayjs().add(1, 'day');
      write(listing, '$.dates.available.unix', tomorrow.unix());
      return write(listing, '$.dates.available.date', tomorrow.format(localFormat));
    }
    const { date, unix } = listing.dates?.available ?? {};
    if (date != null && dayjs(date).isBefore(dayjs())) return unix;
    const now = dayjs();
    write(listing, '$.dates.available.date', now.toISOString());
    return write(listing, '$.dates.available.unix', now.unix());
  }
}

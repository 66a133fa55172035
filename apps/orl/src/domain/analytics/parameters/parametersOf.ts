import type { EventDescription } from './EventDescription';
import { enquirerObject } from './enquirerObject';
import type { TierOption } from './Listing';
import { leadFilterSearchObject } from './leadFilterSearchObject';
import { listingObject } from './listingObject';
import { searchObject } from './searchObject';
import { userObject } from './userObject';

const removeEmptyKeys = (parameters: Record<string, unknown>) =>
  Object.fromEntries(
    Object.entries(parameters).filter(([, value]) => value !== '' && value != null),
  );

/** Everything that is known of an event, in one flat set. What comes later holds. */
export async function parametersOf(event: EventDescription, tierObject?: TierOption[]) {
  const { listing, leadQuality, search, leadFilterSearch, enquirer, leadDetails } = event;
  const [user, searched] = await Promise.all([userObject(), search && searchObject(search)]);
  return removeEmptyKeys({
    event_category: event.eventCategory,
    event_action: event.eventAction,
    event_label: event.eventLabel,
    event_source: event.eventSource,
    ...user,
    ...(listing && listingObject({ obj: listing, leadQuality, tierObject })),
    ...searched,
    ...(leadFilterSearch && leadFilterSearchObject(leadFilterSearch)),
    ...event.credit,
    ...event.creditReporting,
    ...(enquirer && enquirerObject({ enquirer, leadDetails })),
  });
}

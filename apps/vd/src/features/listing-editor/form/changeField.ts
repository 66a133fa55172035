import { isPropertyNull } from '../document/listingPredicates';
import { type FieldRecord, fieldKeyOf } from '../fields/FieldRecord';
import type { Screen } from '../rules/editorEnums';
import type { EditListingContainer } from '../stores/EditListingContainer';
import { recordsOf, storedValue } from './recordsOf';

/** Takes a value from the agent: into the listing, and into the fields that it settles as well. */
export function changeField(
  editor: EditListingContainer,
  step: Screen,
  record: FieldRecord,
  value: unknown,
) {
  // Chosen once more, a type of listing is no new one: the price stays.
  if (value === record.value) return;
  const { listing, config } = editor;
  const screen = editor.getScreen(step);
  const read = (other: FieldRecord) => JSON.stringify(storedValue(editor, other));
  const others = recordsOf(editor)
    .filter((other) => other !== record)
    .map((other) => ({ other, before: read(other) }));

  // A place of another kind, which the agent describes, has other details.
  const isAnotherKind = !!record.value && isPropertyNull(listing);
  const hadPrice = !!listing.price?.value;
  record.serializer?.serialize(listing, value, screen.propertyAddresses, undefined, isAnotherKind);
  // That the floor size does not suit the price was said of the one before.
  if (hadPrice && !listing.price?.value) screen.setError('floor_area', '');
  for (const { other, before } of others) {
    if (read(other) !== before) other.value = storedValue(editor, other);
  }
  screen.assignValue(fieldKeyOf(record), value, listing, config);
}

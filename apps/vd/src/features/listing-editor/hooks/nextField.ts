import type { ListingDocument } from '../document/ListingDocument';
import type { FieldRecord } from '../fields/FieldRecord';
import { EXCLUDED_FROM_FOCUS_NEXT, TypeOfAttributes } from '../rules/editorEnums';
import { findCurrentFieldIndex } from './findCurrentFieldIndex';

/** What is known of a project, the agent need not fill in. */
const isSkipped = ({ field }: FieldRecord, { property }: ListingDocument) =>
  !!property?.id && !!field.attributes?.includes(TypeOfAttributes.AutofocusExceptionPropertyId);

/** The field to fill in after another one, if there is one left. */
export function nextField(fields: readonly FieldRecord[], id: string, listing: ListingDocument) {
  const index = findCurrentFieldIndex(fields, id, EXCLUDED_FROM_FOCUS_NEXT);
  const group = fields[index]?.childrens ?? [];
  const place = findCurrentFieldIndex(group, id, EXCLUDED_FROM_FOCUS_NEXT);
  const sibling = group.slice(place + 1).find(({ isVisible }) => isVisible);
  if (sibling) return sibling;
  const next = fields
    .slice(index + 1)
    .find((field) => field.isVisible && !isSkipped(field, listing));
  return next?.childrens ? next.childrens.find(({ isVisible }) => isVisible) : next;
}

import { useStore } from '@vd/shell/hooks';
import { useCallback } from 'react';
import { Keyboard } from 'react-native';
import type { ListingDocument } from '../document/ListingDocument';
import type { FieldRecord } from '../fields/FieldRecord';
import { EXCLUDED_FROM_FOCUS_NEXT, type Screen, TypeOfAttributes } from '../rules/editorEnums';
import { editListingOf } from '../stores/editListingOf';
import { findCurrentFieldIndex } from './findCurrentFieldIndex';

/** What is known of a project, the agent need not fill in. */
const isSkipped = ({ field }: FieldRecord, { property }: ListingDocument) =>
  !!property?.id && !!field.attributes?.includes(TypeOfAttributes.AutofocusExceptionPropertyId);

function nextField(fields: readonly FieldRecord[], id: string, listing: ListingDocument) {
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

/** Leads on from the field that the agent has filled in. */
export function useFocusNextField(step: Screen, fieldId?: string) {
  const editor = editListingOf(useStore());
  const handleSubmitEditing = useCallback(() => {
    const next = fieldId && nextField(editor.getScreen(step).fields, fieldId, editor.listing);
    if (next) next.ref.current?.focus();
    else Keyboard.dismiss();
  }, [editor, step, fieldId]);
  return { handleSubmitEditing };
}

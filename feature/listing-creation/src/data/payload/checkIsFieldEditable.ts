/*
 * Decides whether a field can be changed. The field must be in the market's config, and no entry
 * of its `readOnlyMap` may lock it, judged by the current answers; only then does the service's
 * permission count.
 */
import type { FieldConfig, FieldName, ListingCreationEntity } from '@core/local-database';
import type { FieldsVisibility } from '../../base/FieldsVisibility';
import type { ListingEditPermissionsKey } from '../listings-wrapper/ListingEditPermissionsKey';

interface Question {
  fieldsConfig: readonly FieldConfig[];
  fieldName: FieldName;
  fieldKey?: ListingEditPermissionsKey;
  currentListing: Partial<ListingCreationEntity>;
  /** What the service permits on a listing that exists. */
  listingEditPermissions?: Partial<Record<string, boolean>> | null;
  allFieldsVisibility?: FieldsVisibility;
}

/** Whether the agent may change a field: by the rules of the market, then by the permissions. */
export function checkIsFieldEditable({
  fieldsConfig,
  fieldName,
  fieldKey,
  currentListing,
  listingEditPermissions,
  allFieldsVisibility,
}: Question) {
  const isLocking = ([name, values]: [string, readonly unknown[]]) => {
    const field = fieldsConfig.find(({ id }) => id === name)?.id;
    // A condition on a field that this market's config lacks locks.
    if (!field) return true;

    const isVisible = allFieldsVisibility?.[flagOf(field)] ?? true;
    // A hidden field's answer counts as empty, even if the draft still holds one.
    const value = isVisible ? currentListing[field as keyof ListingCreationEntity] : '';
    // An empty list means that any truthy answer locks; 0 or '' does not.
    if (values.length === 0) return Boolean(value);
    // A listed false also matches an answer not given yet, so undefined locks just as false does.
    return values.includes(value) || (values.includes(false) && typeof value !== 'boolean');
  };

  const field = fieldsConfig.find(({ id }) => id === fieldName);
  if (!field || Object.entries(field.readOnlyMap ?? {}).some(isLocking)) return false;
  // Without a key or an entry for it the field stays open; an explicit false closes it.
  return (fieldKey && listingEditPermissions?.[fieldKey]) ?? true;
}

const flagOf = (field: FieldName) =>
  `is${field.charAt(0).toUpperCase()}${field.slice(1)}Visible` as const;

/*
 * Wraps the shared SheetPicker in a LocationField and settles what the pickers of the step have in
 * common: translated texts, when they are disabled and which error they show. The two helpers at
 * the end turn lists of codes or places into the picker's options.
 */
import type { FieldName } from '@core/local-database';
import type { ListingEditPermissionsKey } from '../../data/listings-wrapper/ListingEditPermissionsKey';
import { useIsFieldEditable } from '../../steps/frame/useIsFieldEditable';
import { SheetPicker, type SheetPickerProps } from '../../widgets';
import { LocationField } from './LocationField';
import { useLocationTexts } from './useLocationTexts';

export interface LocationPickerProps
  extends Omit<SheetPickerProps, 'placeholder' | 'subtitle' | 'disabled'> {
  fieldName: FieldName;
  fieldKey: ListingEditPermissionsKey;
  /** The key of the field's name. */
  title: string;
  isOptional?: boolean;
  /** Once there is a value, it stays. */
  isFixed?: boolean;
  /** Nothing can be chosen at the moment. */
  isClosed?: boolean;
  hasError?: boolean;
}

/** A field of the step whose value is chosen from a list. */
export function LocationPicker({
  fieldName,
  fieldKey,
  title,
  isOptional,
  isFixed,
  isClosed,
  hasError = false,
  error,
  ...picker
}: LocationPickerProps) {
  const t = useLocationTexts();
  const isEditable = useIsFieldEditable({ fieldName, fieldKey });
  // A fixed field locks only once it is filled: with isFixed, the value "A" disables it, while an
  // empty or undefined value leaves it open so that the gap can still be filled. Missing edit
  // permission or isClosed disables it regardless of the value.
  const disabled = !isEditable || isClosed || (isFixed && Boolean(picker.value));
  const name = t(title);
  return (
    <LocationField fieldName={fieldName} hasError={hasError}>
      <SheetPicker
        {...picker}
        title={name}
        subtitle={isOptional && !disabled ? t('location_optional') : undefined}
        placeholder={t('select_an_option')}
        disabled={disabled}
        error={hasError ? (error ?? t('empty_error', { type: name })) : undefined}
      />
    </LocationField>
  );
}

interface Entry {
  code: string;
  description: string;
}
/**
 * Keeps the order of the entries: code "A" with description "B" becomes value "A" with label "B".
 */
export const optionsOfEntries = (entries: readonly Entry[]) =>
  entries.map(({ code, description }) => ({ value: code, label: description }));

export const optionsOfPlaces = (places: readonly { id: string; name: string }[]) =>
  places.map(({ id, name }) => ({ value: id, label: name }));

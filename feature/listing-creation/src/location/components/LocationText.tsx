import type { FieldName } from '@core/local-database';
import type { ListingEditPermissionsKey } from '../../data/listings-wrapper/ListingEditPermissionsKey';
import { useIsFieldEditable } from '../../steps/frame/useIsFieldEditable';
import { LocationField } from './LocationField';
import { PausedInput, type PausedInputProps } from './PausedInput';
import { useLocationTexts } from './useLocationTexts';

interface Props extends Omit<PausedInputProps, 'title' | 'subtitle' | 'placeholder' | 'disabled'> {
  fieldName: FieldName;
  fieldKey: ListingEditPermissionsKey;
  /** Under which the step scrolls to the field, where it is not the field's own name. */
  scrollName?: string;
  /** The keys of the field's texts. */
  title?: string;
  placeholder: string;
  isOptional?: boolean;
  isClosed?: boolean;
}

/** A field of the step that the agent types. */
export function LocationText({
  fieldName,
  fieldKey,
  scrollName = fieldName,
  title,
  placeholder,
  isOptional,
  isClosed,
  hasError = false,
  ...input
}: Props) {
  const t = useLocationTexts();
  const isEditable = useIsFieldEditable({ fieldName, fieldKey });
  const disabled = !isEditable || isClosed;
  return (
    <LocationField fieldName={scrollName} hasError={hasError}>
      <PausedInput
        {...input}
        title={title && t(title)}
        subtitle={isOptional && !disabled ? t('location_optional') : undefined}
        placeholder={t(placeholder)}
        disabled={disabled}
        hasError={hasError}
      />
    </LocationField>
  );
}

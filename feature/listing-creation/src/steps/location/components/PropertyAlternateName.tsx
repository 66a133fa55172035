import { FieldName } from '@core/local-database';
import { atom } from 'jotai';
import { ListingEditPermissionsKey } from '../../../data/listings-wrapper/ListingEditPermissionsKey';
import * as checks from '../../../draft/checks/locationChecks';
import type { Field } from '../../../kit/fields/Field';
import { FieldFrame } from '../../../kit/fields/FieldFrame';
import { FieldInput } from '../../../kit/fields/FieldInput';
import { fieldOf } from '../../../kit/fields/fieldOf';
import { useField } from '../../../kit/fields/useField';
import { useTypedText } from '../../../kit/fields/useTypedText';
import * as address from '../state/address';
import { valueIn } from '../state/answers';

function AlternateName(field: Field<string>) {
  const { t, name, value, setValue, isEditable, hasError, error } = useField(field);
  const text = useTypedText(value, setValue);
  return (
    <FieldFrame fieldName="propertyAlternateName" hasError={hasError}>
      <FieldInput
        title={name}
        placeholder={t('location_text_placeholder')}
        maxLength={100}
        clearButtonMode={isEditable ? 'always' : 'never'}
        disabled={!isEditable}
        {...text}
        hasError={hasError}
        error={error}
        testID={field.testID}
        testIDs={{
          title: `${field.testID}-title`,
          input: `${field.testID}-input`,
          error: 'test-location-text-input-error-message',
        }}
      />
    </FieldFrame>
  );
}

/** The English name of a property that has a Thai one. */
export const PropertyAlternateName = fieldOf(AlternateName, {
  field: FieldName.AlternatePropertyName,
  permission: ListingEditPermissionsKey.LocationText,
  title: 'location_property_name_en',
  testID: 'test-property-alternate-name',
  valueAtom: valueIn(address.alternatePropertyNameAtom),
  input: [address.setAlternatePropertyNameActionAtom, address.setAlternatePropertyNameResultAtom],
  checkAtom: atom((get) =>
    [
      get(checks.validateLocationTextResultAtom),
      get(checks.validateAlternatePropertyNameResultAtom),
    ].find((result) => result?.status === 'failure'),
  ),
  errorOf: (_finding, t) => t('location_property_name_max_error'),
});

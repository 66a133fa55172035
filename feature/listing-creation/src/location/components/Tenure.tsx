import { FieldName } from '@core/local-database';
import { useAtomValue, useSetAtom } from 'jotai';
import { ListingEditPermissionsKey } from '../../data/listings-wrapper/ListingEditPermissionsKey';
import { validateTenureResultAtom } from '../../steps/frame/checks/locationChecks';
import {
  isTenureMandatoryAtom,
  setTenureActionAtom,
  setTenureResultAtom,
  tenureAtom,
  tenureOptionsAtom,
} from '../state/facts';
import { fieldOf } from './fieldOf';
import { LocationPicker, optionsOfEntries } from './LocationPicker';
import { useFailure } from './useFailure';

function TenurePicker() {
  return (
    <LocationPicker
      fieldName={FieldName.Tenure}
      fieldKey={ListingEditPermissionsKey.Tenure}
      title="location_tenure_title"
      testID="test-tenure"
      value={useAtomValue(tenureAtom).value}
      options={optionsOfEntries(useAtomValue(tenureOptionsAtom))}
      onChange={useSetAtom(setTenureActionAtom)}
      isOptional={!useAtomValue(isTenureMandatoryAtom)}
      hasError={useFailure(validateTenureResultAtom) !== undefined}
    />
  );
}

export const Tenure = fieldOf(FieldName.Tenure, [setTenureResultAtom], TenurePicker);

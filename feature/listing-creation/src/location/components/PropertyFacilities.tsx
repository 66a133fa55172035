import { FieldName } from '@core/local-database';
import { useAtomValue, useSetAtom } from 'jotai';
import { ListingEditPermissionsKey } from '../../data/listings-wrapper/ListingEditPermissionsKey';
import { codesOf } from '../../fields/details/codesOf';
import { useDebouncedLocalState } from '../../steps/frame/useDebouncedLocalState';
import { useIsFieldEditable } from '../../steps/frame/useIsFieldEditable';
import {
  propertyFacilitiesAtom,
  propertyFacilitiesOptionsAtom,
  setPropertyFacilitiesActionAtom,
  setPropertyFacilitiesResultAtom,
} from '../state/facts';
import { Chips } from './Chips';
import { FacilityChip } from './FacilityChip';
import { fieldOf } from './fieldOf';
import { LocationField } from './LocationField';
import { useLocationTexts } from './useLocationTexts';

function FacilityChips() {
  const t = useLocationTexts();
  const options = useAtomValue(propertyFacilitiesOptionsAtom);
  const isEditable = useIsFieldEditable({
    fieldName: FieldName.PropertyFacilities,
    fieldKey: ListingEditPermissionsKey.PropertyFacilities,
  });
  // The agent taps several in a row, faster than the draft answers.
  const { localValue, handleChange } = useDebouncedLocalState({
    initialValue: useAtomValue(propertyFacilitiesAtom).value,
    onUpdate: useSetAtom(setPropertyFacilitiesActionAtom),
  });
  const chosen = codesOf(localValue);

  const toggle = (id: string) =>
    chosen.includes(id) ? chosen.filter((code) => code !== id) : [...chosen, id];
  return (
    <LocationField fieldName={FieldName.PropertyFacilities} hasError={false}>
      <Chips title={t('location_property_facilities_title')} subtitle={t('location_optional')}>
        {options.map(({ code, description }) => (
          <FacilityChip
            key={code}
            facility={{ id: code, label: description }}
            isChosen={(id) => chosen.includes(id)}
            onToggle={({ id }) => handleChange(toggle(id).join(','))}
            disabled={!isEditable}
          />
        ))}
      </Chips>
    </LocationField>
  );
}

export const PropertyFacilities = fieldOf(
  FieldName.PropertyFacilities,
  [setPropertyFacilitiesResultAtom],
  FacilityChips,
);

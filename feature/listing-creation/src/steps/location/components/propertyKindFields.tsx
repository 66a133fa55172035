/*
 * Defines the three picker fields for what kind of property a listing is: type, sub-type and unit
 * type. Each starts from one UI atom, which kindPickerOf splits into a value, options and a closed
 * flag; fieldOf joins these with texts, permission, write atoms and a check. The fields are linked
 * through the shared property state: a new type replaces the sub-type, and the sub-type list shows
 * a notice while no type is chosen.
 */
import { FieldName } from '@core/local-database';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { type Atom, atom, useAtomValue } from 'jotai';
import { StyleSheet } from 'react-native';
import { ListingEditPermissionsKey } from '../../../data/listings-wrapper/ListingEditPermissionsKey';
import {
  validatePropertySubTypeResultAtom,
  validatePropertyTypeResultAtom,
  validatePropertyUnitTypeResultAtom,
} from '../../../draft/checks/locationChecks';
import { listingAtom } from '../../../draft/listingAtoms';
import { fieldOf } from '../../../kit/fields/fieldOf';
import { PickerField } from '../../../kit/fields/PickerField';
import { useStepTexts } from '../../../kit/fields/useStepTexts';
import { valueIn } from '../state/answers';
import * as kind from '../state/propertyKind';
import { propertyTypeAtom } from '../state/propertyKind';

interface KindPicker {
  options: { code: string; description: string }[];
  isActiveListing: boolean;
}

/** What a picker of property kinds shows. What a listing was posted as stays. */
export const kindPickerOf = <Picker extends KindPicker>(
  pickerAtom: Atom<Picker>,
  codeOf: (picker: Picker) => string | null | undefined,
) => ({
  valueAtom: atom((get) => codeOf(get(pickerAtom))),
  optionsAtom: atom((get) => get(pickerAtom).options),
  isClosedAtom: atom((get) => {
    // An active listing that has a code is closed. An active listing without one stays open, so a
    // missing answer can still be given, and a listing that is not active stays open whatever its
    // code.
    const picker = get(pickerAtom);
    return picker.isActiveListing && Boolean(codeOf(picker));
  }),
});

/**
 * No house is an executive condominium: with another type the sub-type is chosen again. Where there is
 * only one, it chooses itself.
 */
const chooseTypeAtom = atom(null, (get, set, type: string) => {
  // Choosing the same type again keeps the sub-type. With another type, a single matching option
  // is taken by its code, while none or several give null, which clears the sub-type.
  if (type !== get(kind.propertyTypeAtom).value) {
    const subTypes = get(kind.subTypeOptionsAtom).filter(({ parentCode }) => parentCode === type);
    const only = subTypes.length === 1 ? subTypes[0]?.code : undefined;
    set(kind.setPropertySubTypeActionAtom, only ?? null);
  }
  // The comparison above needs the old type, so the new one is set after it. That is also why the
  // sub-types are filtered by the type passed in and not by the stored one.
  set(kind.setPropertyTypeActionAtom, type);
});

export const PropertyType = fieldOf(PickerField, {
  ...kindPickerOf(kind.propertyTypeUIAtom, ({ value }) => value),
  field: FieldName.PropertyType,
  permission: ListingEditPermissionsKey.PropertyType,
  title: 'location_property_type_title',
  testID: 'test-property-type',
  optionTestID: 'test-property-type-option-',
  input: [chooseTypeAtom, kind.setPropertyTypeResultAtom],
  checkAtom: validatePropertyTypeResultAtom,
});

/**
 * The notice is a function declaration, so it is hoisted and can be used here before the place
 * where it is written. As a const it would fail when the module loads.
 */
export const PropertySubType = fieldOf(PickerField, {
  ...kindPickerOf(kind.propertySubTypeUIAtom, ({ code }) => code),
  displayAtom: atom((get) => get(kind.propertySubTypeUIAtom).displayValue),
  field: FieldName.PropertySubType,
  permission: ListingEditPermissionsKey.PropertySubType,
  title: 'location_property_sub_type_title',
  testID: 'test-property-sub-type',
  optionTestID: 'test-property-sub-type-option-',
  input: [kind.setPropertySubTypeActionAtom, kind.setPropertySubTypeResultAtom],
  checkAtom: validatePropertySubTypeResultAtom,
  footer: <PropertyTypeNotice />,
});

/**
 * The later valueAtom replaces the one from the spread, so the order of these keys matters. The
 * value comes from the listing itself, while the closed flag is still judged by the picker's own
 * value.
 */
export const PropertyUnitType = fieldOf(PickerField, {
  ...kindPickerOf(kind.propertyUnitTypeUIAtom, ({ value }) => value),
  valueAtom: atom((get) => get(listingAtom)?.propertyUnitType),
  displayAtom: valueIn(kind.propertyUnitTypeUIAtom),
  field: FieldName.PropertyUnitType,
  permission: ListingEditPermissionsKey.PropertyUnitType,
  title: 'location_property_unit_type_title',
  testID: 'test-property-unit-type',
  optionTestID: 'test-property-unit-type-option-',
  input: [kind.setPropertyUnitTypeActionAtom, kind.setPropertyUnitTypeResultAtom],
  checkAtom: validatePropertyUnitTypeResultAtom,
});

/** Says in the list of sub-types what it waits for. */
export function PropertyTypeNotice() {
  const t = useStepTexts();
  const { spacing } = useTessel();
  if (useAtomValue(propertyTypeAtom).value) return null;
  return (
    <Text typography="body/s" style={[styles.notice, { padding: spacing('x4') }]}>
      {t('location_choose_type_first')}
    </Text>
  );
}

const styles = StyleSheet.create({ notice: { textAlign: 'center' } });

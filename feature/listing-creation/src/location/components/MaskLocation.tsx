/*
 * Renders a switch for the masked location, reading its state from maskedLocationAtom and writing
 * through the action atom. The switch holds no state of its own, so it moves when the atom
 * changes. Two result atoms go to fieldOf: one for setting the value and one for setting it
 * automatically.
 */
import { FieldName } from '@core/local-database';
import { Switch } from '@tessel/selection';
import { Text } from '@tessel/text';
import { useAtomValue, useSetAtom } from 'jotai';
import { StyleSheet } from 'react-native';
import { ListingEditPermissionsKey } from '../../data/listings-wrapper/ListingEditPermissionsKey';
import { useIsFieldEditable } from '../../steps/frame/useIsFieldEditable';
import {
  autoSetMaskedLocationResultAtom,
  maskedLocationAtom,
  setMaskedLocationActionAtom,
  setMaskedLocationResultAtom,
} from '../state/maskedLocation';
import { fieldOf } from './fieldOf';
import { LocationField } from './LocationField';
import { useLocationTexts } from './useLocationTexts';

function MaskSwitch() {
  const t = useLocationTexts();
  // A value not yet set, null or undefined, shows as off; a first tap then writes true.
  const checked = useAtomValue(maskedLocationAtom).value ?? false;
  // The new value is worked out from the checked state of this render, not from the argument of
  // onCheckedChange, so false becomes true and true becomes false.
  const setValue = useSetAtom(setMaskedLocationActionAtom);
  const isEditable = useIsFieldEditable({
    fieldName: FieldName.MaskLocation,
    fieldKey: ListingEditPermissionsKey.MaskLocation,
  });
  return (
    <LocationField fieldName={FieldName.MaskLocation} hasError={false} testID="test-mask-location">
      <Text typography="label/m">{t('location_mask_map_view_title')}</Text>
      <Switch
        testID="test-mask-location-switch"
        checked={checked}
        disabled={!isEditable}
        onCheckedChange={() => setValue(!checked)}
        style={styles.flush}
      >
        <Switch.Label>{t('location_mask_approximate_location_label')}</Switch.Label>
      </Switch>
    </LocationField>
  );
}

/** Whether buyers see the place only roughly. */
export const MaskLocation = fieldOf(
  FieldName.MaskLocation,
  [setMaskedLocationResultAtom, autoSetMaskedLocationResultAtom],
  MaskSwitch,
);

/**
 * Takes away the switch's side and bottom padding so that it lines up with the text above it.
 */
const styles = StyleSheet.create({ flush: { paddingHorizontal: 0, paddingBottom: 0 } });

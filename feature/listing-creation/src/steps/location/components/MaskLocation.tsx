import { FieldName } from '@core/local-database';
import { Switch } from '@tessel/selection';
import { Text } from '@tessel/text';
import { atom } from 'jotai';
import { StyleSheet } from 'react-native';
import { ListingEditPermissionsKey } from '../../../data/listings-wrapper/ListingEditPermissionsKey';
import type { Field } from '../../../kit/fields/Field';
import { FieldFrame } from '../../../kit/fields/FieldFrame';
import { fieldOf } from '../../../kit/fields/fieldOf';
import { useField } from '../../../kit/fields/useField';
import { valueIn } from '../state/answers';
import * as mask from '../state/maskedLocation';

function MaskSwitch(field: Field<boolean>) {
  const { t, name, value, setValue, isEditable } = useField(field);
  const checked = value ?? false;
  return (
    <FieldFrame fieldName={field.field} hasError={false} testID={field.testID}>
      <Text typography="label/m">{name}</Text>
      <Switch
        testID={`${field.testID}-switch`}
        checked={checked}
        disabled={!isEditable}
        onCheckedChange={() => setValue(!checked)}
        style={styles.flush}
      >
        <Switch.Label>{t('location_mask_approximate_location_label')}</Switch.Label>
      </Switch>
    </FieldFrame>
  );
}

/** Whether buyers see the place only roughly. */
export const MaskLocation = fieldOf(MaskSwitch, {
  field: FieldName.MaskLocation,
  permission: ListingEditPermissionsKey.MaskLocation,
  title: 'location_mask_map_view_title',
  testID: 'test-mask-location',
  valueAtom: valueIn(mask.maskedLocationAtom),
  input: [
    mask.setMaskedLocationActionAtom,
    atom((get) => [
      get(mask.setMaskedLocationResultAtom),
      get(mask.autoSetMaskedLocationResultAtom),
    ]),
  ],
});

const styles = StyleSheet.create({
  flush: { alignItems: 'center', paddingHorizontal: 0, paddingBottom: 0 },
});

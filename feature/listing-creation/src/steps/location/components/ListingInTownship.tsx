import { FieldName } from '@core/local-database';
import { Checkbox } from '@tessel/selection';
import { useAtomValue, useSetAtom } from 'jotai';
import { StyleSheet } from 'react-native';
import { ListingEditPermissionsKey } from '../../../data/listings-wrapper/ListingEditPermissionsKey';
import { endPauses } from '../../../draft/state';
import { FieldFrame } from '../../../kit/fields/FieldFrame';
import { useStepTexts } from '../../../kit/fields/useStepTexts';
import { useIsFieldEditable } from '../../../kit/frame/useIsFieldEditable';
import {
  listingInTownshipAtom,
  setListingInTownshipActionAtom,
  setTownshipTextActionAtom,
} from '../state/address';
import { isProjectVerifiedAtom } from '../state/answers';
import { setTownshipActionAtom } from '../state/places';

/** Ticked for a listing that lies in no township. */
export function ListingInTownship() {
  const t = useStepTexts();
  const { value } = useAtomValue(listingInTownshipAtom);
  const setValue = useSetAtom(setListingInTownshipActionAtom);
  const setTownship = useSetAtom(setTownshipActionAtom);
  const setTownshipText = useSetAtom(setTownshipTextActionAtom);
  const isProjectVerified = useAtomValue(isProjectVerifiedAtom);
  const isEditable = useIsFieldEditable({
    fieldName: FieldName.ListingInTownship,
    fieldKey: ListingEditPermissionsKey.ListingNotInTownship,
  });

  function toggle() {
    // Or a township that was typed just before would come back.
    endPauses();
    setValue(!value);
    setTownship('');
    setTownshipText('');
  }

  return (
    <FieldFrame fieldName={FieldName.ListingInTownship} hasError={false}>
      <Checkbox
        checked={value}
        disabled={!isEditable || isProjectVerified}
        onCheckedChange={toggle}
        style={styles.flush}
      >
        <Checkbox.Label>{t('location_listing_in_township_label')}</Checkbox.Label>
      </Checkbox>
    </FieldFrame>
  );
}

const styles = StyleSheet.create({ flush: { paddingHorizontal: 0, paddingVertical: 0 } });

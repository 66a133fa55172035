import { FieldName } from '@core/local-database';
import { useAtomValue, useSetAtom } from 'jotai';
import { ListingEditPermissionsKey } from '../../data/listings-wrapper/ListingEditPermissionsKey';
import { TOWNSHIP_VALUE_OTHER } from '../../data/places/map';
import { validateTownshipTextResultAtom } from '../../steps/frame/checks/locationChecks';
import {
  listingInTownshipAtom,
  setTownshipTextActionAtom,
  townshipTextAtom,
} from '../state/address';
import { townshipAtom } from '../state/places';
import { LocationText } from './LocationText';
import { useFailure } from './useFailure';
import { useLocationTexts } from './useLocationTexts';

const errorTexts: Partial<Record<string, string>> = {
  EmptyTownshipText: 'empty_error',
  TooLongTownshipText: 'location_township_text_error',
};

/** The name of a township that the list does not hold. */
export function TownshipText() {
  const isOther = useAtomValue(townshipAtom).value === TOWNSHIP_VALUE_OTHER.id;
  const isInNone = useAtomValue(listingInTownshipAtom).value;
  return isOther && !isInNone ? <TownshipName /> : null;
}

function TownshipName() {
  const t = useLocationTexts();
  const failure = useFailure(validateTownshipTextResultAtom);
  const errorText = errorTexts[failure?.name ?? ''];
  return (
    <LocationText
      fieldName={FieldName.TownshipText}
      fieldKey={ListingEditPermissionsKey.TownshipText}
      placeholder="location_township_text_placeholder"
      testID="test-township-text"
      maxLength={50}
      value={useAtomValue(townshipTextAtom).value}
      onUpdate={useSetAtom(setTownshipTextActionAtom)}
      hasError={failure !== undefined}
      error={errorText && t(errorText, { type: t('location_township_title') })}
    />
  );
}

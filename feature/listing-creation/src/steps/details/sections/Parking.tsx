import { t } from '@core/i18n';
import { FieldName } from '@core/local-database';
import { atom, useAtomValue } from 'jotai';
import { ListingEditPermissionsKey } from '../../../data/listings-wrapper/ListingEditPermissionsKey';
import * as details from '../../../draft/details';
import { uiOf } from '../../../draft/details/uiOf';
import { fieldOf } from '../../../kit/fields/fieldOf';
import { InputField } from '../../../kit/fields/InputField';
import { StepperField } from '../../../kit/fields/StepperField';
import { Section } from '../Section';

const ParkingSpotsComponent = fieldOf(StepperField, {
  field: FieldName.UnitDetailsParkingSpots,
  permission: ListingEditPermissionsKey.Parking,
  title: 'parking_spots',
  testID: 'test-parking-spots',
  valueAtom: uiOf('parking'),
  input: [details.setParkingSpotsActionAtom, details.setParkingSpotsResultAtom],
  optionsAtom: details.parkingSpotsAtom,
  placeholder: 'select',
  max: 10,
});

const parkingFeeAtom = uiOf('parkingFee');
/** The draft keeps the fee with its currency, which stands before the input. */
const feeAtom = atom((get) => get(parkingFeeAtom)?.replace(/^\D+/, ''));
const setFeeAtom = atom(null, (_get, set, fee: string) =>
  set(details.setParkingFeeActionAtom, fee ? t('currency_sign') + fee : null),
);

const ParkingFeeComponent = fieldOf(InputField, {
  field: FieldName.ParkingFee,
  permission: ListingEditPermissionsKey.ParkingFees,
  title: 'parking_fees',
  testID: 'test-parking-fees',
  valueAtom: feeAtom,
  input: [setFeeAtom, details.setParkingFeeResultAtom],
  inputMode: 'numeric',
  maxLength: 11,
  hasCurrency: true,
});

const isShownAtom = uiOf('isParkingVisible');

export const Parking = () => (
  <Section isShown={useAtomValue(isShownAtom)} title="parking" isOptional>
    <ParkingSpotsComponent />
    <ParkingFeeComponent />
  </Section>
);

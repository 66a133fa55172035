import { t as translate } from '@core/i18n';
import { FieldName } from '@core/local-database';
import { atom, useAtomValue } from 'jotai';
import { ListingEditPermissionsKey } from '../../data/listings-wrapper/ListingEditPermissionsKey';
import {
  validatePricePerAreaResultAtom,
  validatePriceResultAtom,
} from '../../draft/checks/priceChecks';
import { floorSizeUnitAtom } from '../../draft/details';
import { InvalidPrice } from '../../draft/validation/priceValidators';
import { trueAtom } from '../../kit/fields/Field';
import { FieldFrame } from '../../kit/fields/FieldFrame';
import { FieldInput } from '../../kit/fields/FieldInput';
import { FloorAndUnit } from '../../kit/fields/FloorAndUnit';
import { fieldOf } from '../../kit/fields/fieldOf';
import { PickerField } from '../../kit/fields/PickerField';
import { useFailure } from '../../kit/fields/useFailure';
import { useStepTexts } from '../../kit/fields/useStepTexts';
import { MoneyField, type MoneyFieldProps } from './MoneyField';
import {
  setMaintenanceFeeActionAtom,
  setMaintenanceFeeResultAtom,
  setPriceActionAtom,
  setPriceResultAtom,
  setPriceTypeActionAtom,
  setPriceTypeResultAtom,
} from './state/priceInputs';
import { priceTypeAtom } from './state/priceTypeAtom';
import { priceUIAtom } from './state/priceUIAtom';

const price: Omit<MoneyFieldProps, 'title'> = {
  field: FieldName.PriceValue,
  permission: ListingEditPermissionsKey.SellingPrice,
  testID: 'test-price',
  valueAtom: atom((get) => get(priceUIAtom).priceValue),
  input: [
    atom(null, (_get, set, digits: string) => set(setPriceActionAtom, { price: digits })),
    setPriceResultAtom,
  ],
  checkAtom: validatePriceResultAtom,
  errorOf: (finding, t) =>
    finding instanceof InvalidPrice &&
    t('price_min_error', { price: `${translate('currency_sign')} ${finding.message}` }),
  maxLengthAtom: atom((get) => get(priceUIAtom).priceInputLength),
};

const SellingPrice = fieldOf(MoneyField, { ...price, title: 'selling_price' });
const RentalPrice = fieldOf(MoneyField, { ...price, title: 'rental_price' });

export const SaleRentPrice = () =>
  useAtomValue(priceUIAtom).isSale ? <SellingPrice /> : <RentalPrice />;

export const PriceType = fieldOf(PickerField, {
  field: FieldName.PriceType,
  permission: ListingEditPermissionsKey.PriceType,
  title: 'price_type',
  testID: 'test-price-type',
  optionTestID: 'test-price-type-option-',
  /** The usual one has no code. */
  valueAtom: atom((get) => get(priceUIAtom).priceTypesCode ?? ''),
  optionsAtom: priceTypeAtom,
  input: [setPriceTypeActionAtom, setPriceTypeResultAtom],
});

/** The insights are those of one unit. */
export const UnitNumber = () =>
  useAtomValue(priceUIAtom).isUnitNumberVisible ? <FloorAndUnit /> : null;

export const MaintenanceFee = fieldOf(MoneyField, {
  field: FieldName.PriceMaintenanceFee,
  permission: ListingEditPermissionsKey.MonthlyMaintenanceFee,
  title: 'maintenance_fee',
  isOptionalAtom: trueAtom,
  testID: 'test-maintenance-fee',
  valueAtom: atom((get) => get(priceUIAtom).maintenanceFee),
  input: [setMaintenanceFeeActionAtom, setMaintenanceFeeResultAtom],
  maxLengthAtom: atom((get) => get(priceUIAtom).maintenanceFeeInputLength),
});

/** What the price comes to. It is only told. */
export function PricePerArea() {
  const t = useStepTexts();
  const { isPricePerAreaVisible, pricePerArea, isSale } = useAtomValue(priceUIAtom);
  const unit = useAtomValue(floorSizeUnitAtom);
  const failure = useFailure(validatePricePerAreaResultAtom);
  if (!isPricePerAreaVisible) return null;

  const title = t('price_per_unit', { unit: unit?.description ?? '' });
  const currency = translate('currency_sign');
  return (
    <FieldFrame fieldName={FieldName.PricePerSqft} hasError={failure !== undefined}>
      <FieldInput
        title={title}
        prefix={currency}
        value={pricePerArea}
        placeholder={title}
        keyboardType="number-pad"
        disabled
        hasError={failure !== undefined}
        error={
          failure &&
          t('price_per_unit_error', {
            price: `${currency} ${failure.message}`,
            title: t(isSale ? 'selling_price' : 'rental_price').toLowerCase(),
          })
        }
        testID="test-price-per-unit"
      />
    </FieldFrame>
  );
}

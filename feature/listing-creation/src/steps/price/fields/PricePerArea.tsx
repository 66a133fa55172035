import { t as translate } from '@core/i18n';
import { FieldName } from '@core/local-database';
import { useAtomValue } from 'jotai';
import { validatePricePerAreaResultAtom } from '../../../draft/checks/priceChecks';
import { FieldFrame } from '../../../kit/fields/FieldFrame';
import { FieldInput } from '../../../kit/fields/FieldInput';
import { useFailure } from '../../../kit/fields/useFailure';
import { useStepTexts } from '../../../kit/fields/useStepTexts';
import { priceUIAtom } from '../state/priceUIAtom';

/** What the price comes to. It is only told. */
export function PricePerArea() {
  const t = useStepTexts();
  const { isPricePerAreaVisible, pricePerArea, isSale } = useAtomValue(priceUIAtom);
  const failure = useFailure(validatePricePerAreaResultAtom);
  if (!isPricePerAreaVisible) return null;

  const title = t('price_per_unit');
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

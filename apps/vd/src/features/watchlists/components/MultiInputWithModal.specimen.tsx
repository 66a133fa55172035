import { formatWithCommas } from '@core/i18n/format';
import { useState } from 'react';
import type { RangeModel } from './MultiInputWithModal';
import { MultiInputWithModal } from './MultiInputWithModal';

const options = [500_000, 1_000_000, 1_500_000].map((price) => ({
  code: String(price),
  description: formatWithCommas(price),
}));

const Range = ({ min, max, title }: { min?: string; max?: string; title?: string }) => {
  const [values, setValues] = useState<Record<string, string | undefined>>({
    minPrice: min,
    maxPrice: max,
  });
  const [error, setError] = useState<string>();
  const model: RangeModel = {
    getDefaultValue: (id) => values[id],
    updateValue: (value, id) => setValues({ ...values, [id]: value }),
    getValueSet: () => options,
    registerError: () => {},
  };
  return (
    <MultiInputWithModal
      attributeId={['minPrice', 'maxPrice']}
      title={title}
      viewModel={model}
      listingType="sale"
      error={error}
      setError={setError}
    />
  );
};

export const Empty = () => <Range title="PSF" />;
export const Chosen = () => <Range min="500000" max="1500000" />;
export const Wrong = () => (
  <MultiInputWithModal
    attributeId={['minPrice', 'maxPrice']}
    viewModel={{
      getDefaultValue: (id) => (id === 'minPrice' ? 900_000 : 500_000),
      updateValue: () => {},
      getValueSet: () => options,
      registerError: () => {},
    }}
    listingType="sale"
    error="The minimum is above the maximum"
    setError={() => {}}
  />
);

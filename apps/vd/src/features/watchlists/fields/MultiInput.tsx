import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { MultiInputWithModal } from '../components/MultiInputWithModal';
import { type FieldProps, useField } from './useField';

/** A range, such as that of the price. */
export const MultiInput = observer(({ element }: FieldProps) => {
  const { title, viewModel } = useField(element);
  const [error, setError] = useState<string>();
  return (
    <MultiInputWithModal
      attributeId={element.attributeId}
      title={title}
      viewModel={viewModel}
      listingType={viewModel.searchCriteria.values.listingType ?? ''}
      error={error}
      setError={setError}
    />
  );
});

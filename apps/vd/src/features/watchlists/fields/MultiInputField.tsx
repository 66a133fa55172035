import { MultiInputWithModal } from '@vd/kit/multi-input';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { FieldFrame } from './FieldFrame';
import { type FieldProps, useField } from './useField';

/** A range, such as that of the price. */
export const MultiInputField = observer(({ element }: FieldProps) => {
  const { title, viewModel } = useField(element);
  const [error, setError] = useState<string>();
  return (
    <FieldFrame title={title}>
      <MultiInputWithModal
        attributeId={element.attributeId}
        title={title}
        viewModel={viewModel}
        listingType={viewModel.searchCriteria.values.listingType ?? ''}
        error={error}
        setError={setError}
      />
    </FieldFrame>
  );
});

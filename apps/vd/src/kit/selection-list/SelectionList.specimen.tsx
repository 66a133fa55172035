import { formatWithCommas } from '@core/i18n/format';
import { Button } from '@vd/kit/Button';
import { useState } from 'react';
import type { Option } from './options';
import { addDefaultValue, processRangeValue } from './options';
import { SelectionListModal } from './SelectionListModal';

const prices = addDefaultValue(
  Array.from({ length: 30 }, (_, index) => ({
    code: String((index + 1) * 100_000),
    description: `S$ ${formatWithCommas((index + 1) * 100_000)}`,
  })),
  'No min.',
);

const Field = ({ chosen, name }: { chosen?: Option; name: string }) => {
  const [isVisible, setVisible] = useState(false);
  const [code, setCode] = useState(chosen?.code);
  return (
    <>
      <Button title={{ name }} onPress={() => setVisible(true)} />
      <SelectionListModal
        fieldId="minPrice"
        title="Min. price"
        visibility={isVisible}
        options={prices}
        viewModel={{ getDefaultValue: () => code }}
        onPressItem={(option) => {
          setCode(processRangeValue(option.code));
          setVisible(false);
        }}
        onHideRequest={() => setVisible(false)}
      />
    </>
  );
};

export const Empty = () => <Field name="Open the empty field" />;
export const FarDown = () => <Field name="Open the full field" chosen={prices[20]} />;

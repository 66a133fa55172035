import { NumericStepper } from '@vd/kit/NumericStepper';
import { NumericTextInputStepper } from '@vd/kit/NumericTextInputStepper';
import { useState } from 'react';

const steps = ['Studio', '1', '2', '3'];

export function Places() {
  const [value, setValue] = useState(0);
  return (
    <NumericStepper
      title="Bedrooms"
      subTitle="Without the study"
      description={steps[value]}
      value={value}
      onValueChange={setValue}
      min={0}
      max={3}
    />
  );
}

export function Typed() {
  const [value, setValue] = useState(31);
  return (
    <NumericTextInputStepper
      value={value}
      onValueChange={setValue}
      min={3}
      max={30}
      error={value < 3 || value > 30}
      errorText="A campaign lasts 3 to 30 days."
      disabled={!Number.isInteger(value)}
    />
  );
}

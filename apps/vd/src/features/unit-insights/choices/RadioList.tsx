import { RadioGroup } from '@tessel/selection';

interface RadioListProps {
  data: readonly string[];
  selectedValue?: string;
  onSelect: (chosen: string) => void;
}

/** Lines of which one is chosen. */
export const RadioList = ({ data, selectedValue, onSelect }: RadioListProps) => (
  <RadioGroup
    value={selectedValue}
    onValueChange={(value) => {
      if (value) onSelect(value);
    }}
  >
    {data.map((item) => (
      <RadioGroup.Radio key={item} value={item}>
        <RadioGroup.Radio.Label>{item}</RadioGroup.Radio.Label>
      </RadioGroup.Radio>
    ))}
  </RadioGroup>
);

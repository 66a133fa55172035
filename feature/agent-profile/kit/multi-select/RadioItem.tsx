import { RadioGroup } from '@tessel/selection';
import type { MultiSelectItem } from './MultiSelectItem';

/** One of several entries, for a `RadioGroup` around it. */
export const RadioItem = ({ item, value }: { item: MultiSelectItem; value: unknown }) => (
  <RadioGroup.Radio value={value}>
    <RadioGroup.Radio.Label>{item.name}</RadioGroup.Radio.Label>
  </RadioGroup.Radio>
);

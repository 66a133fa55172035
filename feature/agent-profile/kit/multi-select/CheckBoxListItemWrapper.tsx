import { useState } from 'react';
import { CheckboxItem } from './CheckboxItem';
import type { MultiSelectItem } from './MultiSelectItem';

interface Props {
  items: MultiSelectItem[];
  checkboxConfig: {
    /** What is chosen when the list first shows, also of entries that it does not show. */
    defaultValues: string[];
    onChange: (values: string[]) => void;
  };
}

/** A list of entries to tick. */
export function CheckBoxListItemWrapper({ items, checkboxConfig }: Props) {
  const [chosen, setChosen] = useState(checkboxConfig.defaultValues);

  const toggle = (value: string) => {
    const values = chosen.includes(value)
      ? chosen.filter((other) => other !== value)
      : [...chosen, value];
    setChosen(values);
    checkboxConfig.onChange(values);
  };

  return items.map((item) => (
    <CheckboxItem
      key={item.id}
      item={item}
      checkbox={{ isChecked: chosen.includes(item.value), onChange: () => toggle(item.value) }}
    />
  ));
}

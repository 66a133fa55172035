import type { TextFieldProps } from '@tessel/text-field';
import { useState } from 'react';
import { SearchField } from './SearchField';

function Search({ text = '', ...field }: TextFieldProps & { text?: string }) {
  const [value, setValue] = useState(text);
  return (
    <SearchField currentLength={value.length} {...field}>
      <SearchField.InputLayout>
        <SearchField.InputLayout.Input
          value={value}
          onChangeText={setValue}
          placeholder="Name, phone or listing"
          returnKeyType="search"
        />
        <SearchField.InputLayout.ClearButton onPress={() => setValue('')} />
      </SearchField.InputLayout>
    </SearchField>
  );
}

export const Empty = () => <Search />;
export const Filled = () => <Search text="Tan Wei Ling, two-bedroom flat near the park" />;
export const Disabled = () => <Search disabled text="Tan" />;
export const Erroneous = () => <Search error text="Tan" />;

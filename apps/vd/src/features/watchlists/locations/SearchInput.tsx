import { SearchField } from '@tessel/search-field';
import { replaceQuotes } from '@vd/shell/utilities/text';
import type { TextInputProps } from 'react-native';

export interface SearchInputProps
  extends Pick<TextInputProps, 'placeholder' | 'onFocus' | 'onSubmitEditing'> {
  text: string;
  onChangeText: (text: string) => void;
  /** Does more than empty the text. */
  onClear?: () => void;
}

export const SearchInput = ({
  text,
  onChangeText,
  onClear = () => onChangeText(''),
  ...input
}: SearchInputProps) => (
  <SearchField currentLength={text.length}>
    <SearchField.InputLayout>
      <SearchField.InputLayout.Input
        {...input}
        value={text}
        returnKeyType="done"
        autoCorrect={false}
        onChangeText={(typed) => onChangeText(replaceQuotes(typed))}
      />
      {!!text && <SearchField.InputLayout.ClearButton onPress={onClear} />}
    </SearchField.InputLayout>
  </SearchField>
);

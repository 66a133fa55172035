import type { InputProps, TextFieldProps } from '@tessel/text-field';
import { SearchField } from './SearchField';

interface Props extends Omit<InputProps, 'style'> {
  value: string;
  onChangeText: (text: string) => void;
  /** Does more than empty the text. */
  onClear?: () => void;
  /** Of the whole field. */
  style?: TextFieldProps['style'];
}

/** Takes what is searched for, from the moment it appears. Its cross empties the text. */
export const SearchBox = ({
  value,
  onChangeText,
  onClear = () => onChangeText(''),
  style,
  ...input
}: Props) => (
  <SearchField currentLength={value.length} style={style}>
    <SearchField.InputLayout>
      <SearchField.InputLayout.Input
        autoFocus
        autoCorrect={false}
        returnKeyType="search"
        {...input}
        value={value}
        onChangeText={onChangeText}
      />
      <SearchField.InputLayout.ClearButton onPress={onClear} />
    </SearchField.InputLayout>
  </SearchField>
);

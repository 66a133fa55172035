/*
 * Draws a text field that cannot be typed into: the input is read-only, and a press on it or on
 * the layout around it calls onPress, where the caller opens its own way of choosing. The caller
 * also owns the value and passes it back in.
 */
import { ChevronDownSmallOutline, type TesselIcon } from '@tessel/icons';
import { TextField, type TextFieldProps } from '@tessel/text-field';
import { StyleSheet } from 'react-native';

interface Props extends Pick<TextFieldProps, 'disabled' | 'style' | 'testID'> {
  title: string;
  placeholder: string;
  /**
   * Left out while nothing is chosen; it then becomes an empty string and the placeholder shows.
   */
  value?: string;
  /** None where the value needs the room. */
  icon?: TesselIcon | null;
  /**
   * Leaving out the icon gives the chevron, while null removes both the icon and the side padding
   * of the input, since a default value replaces only undefined.
   */
  onPress: () => void;
}

/** A field that is filled by choosing. */
export const PickerField = ({
  title,
  placeholder,
  value = '',
  icon: Icon = ChevronDownSmallOutline,
  onPress,
  ...field
}: Props) => (
  <TextField {...field}>
    <TextField.TitleLayout>
      <TextField.TitleLayout.Title>{title}</TextField.TitleLayout.Title>
    </TextField.TitleLayout>
    <TextField.InputLayout onPress={onPress}>
      <TextField.InputLayout.Input
        readOnly
        value={value}
        placeholder={placeholder}
        onPress={onPress}
        style={!Icon && styles.value}
      />
      {Icon && (
        <TextField.InputLayout.Icon>
          <Icon />
        </TextField.InputLayout.Icon>
      )}
    </TextField.InputLayout>
  </TextField>
);

const styles = StyleSheet.create({ value: { paddingHorizontal: 0 } });

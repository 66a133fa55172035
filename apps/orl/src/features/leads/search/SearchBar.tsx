import { Colors } from '@orl/base/theme/Colors';
import { Fonts } from '@orl/base/theme/Fonts';
import { Tones } from '@orl/base/theme/Tones';
import { Button } from '@orl/kit/Button';
import type { TextInputProps } from '@orl/kit/TextInput';
import { TextInput } from '@orl/kit/TextInput';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

interface Props extends TextInputProps {
  onSubmit?: () => void;
  onCrossPress: () => void;
  onPressBack: () => void;
  containerStyle?: StyleProp<ViewStyle>;
}

/** Where the agent types what they look for. */
export const SearchBar = ({
  onSubmit,
  onCrossPress,
  onPressBack,
  style,
  containerStyle,
  ...input
}: Props) => (
  <View style={[styles.bar, containerStyle]}>
    <Button
      iconStart="chevron_left"
      aria-label="Back"
      iconStyle={styles.icon}
      onPress={onPressBack}
      style={styles.button}
    />
    <TextInput
      placeholderTextColor={Tones.ink2}
      returnKeyType="search"
      autoCorrect={false}
      onSubmitEditing={onSubmit}
      {...input}
      style={[styles.input, style]}
    />
    <Button
      iconStart="close"
      aria-label="Clear"
      iconStyle={styles.icon}
      onPress={onCrossPress}
      style={styles.button}
    />
  </View>
);

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 48,
    borderBottomWidth: 1,
    borderBottomColor: Tones.line,
    backgroundColor: Colors.white,
  },
  button: { width: 48, height: 48, borderRadius: 24 },
  icon: { fontSize: 24, color: Tones.ink2 },
  input: { ...Fonts.weight300_16, color: Tones.ink2, flex: 1, height: 48, paddingHorizontal: 8 },
});

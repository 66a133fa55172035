import { Colors } from '@orl/base/theme/Colors';
import { Fonts } from '@orl/base/theme/Fonts';
import type { IconName } from '@orl/kit/icon/glyphs';
import { Icon } from '@orl/kit/icon/Icon';
import { Text } from '@orl/kit/Text';
import type { TextInputProps } from '@orl/kit/TextInput';
import { TextInput } from '@orl/kit/TextInput';
import { Touchable } from '@orl/kit/Touchable';
import { useEffect, useState } from 'react';
import { Animated, Easing, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

interface Props extends TextInputProps {
  label: string;
  /** "password" hides what is written until the agent wants to see it. */
  type?: string;
  iconName: IconName;
  errorMessage?: string;
  /** Of the whole field. */
  style?: StyleProp<ViewStyle>;
}

/** How far the label moves when it makes room for a text. */
const float = { scale: 0.65, up: -18, leftPerCharacter: -1.65 };

/** A text field whose label stands in it until something is written. */
export function FloatingLabelInput({
  label,
  type,
  iconName,
  errorMessage,
  style,
  value,
  ...input
}: Props) {
  const [isRevealed, setRevealed] = useState(false);
  const [isFocused, setFocused] = useState(false);
  const [floated] = useState(() => new Animated.Value(value ? 1 : 0));
  const isPassword = type === 'password';
  const toValue = isFocused || value ? 1 : 0;

  useEffect(() => {
    const easing = Easing.ease;
    Animated.timing(floated, { toValue, duration: 200, easing, useNativeDriver: true }).start();
  }, [floated, toValue]);

  const between = (resting: number, end: number) =>
    floated.interpolate({ inputRange: [0, 1], outputRange: [resting, end] });
  const transform = [
    { translateX: between(0, label.length * float.leftPerCharacter) },
    { translateY: between(0, float.up) },
    { scale: between(1, float.scale) },
  ];

  return (
    <View style={style}>
      <View style={[styles.row, !!errorMessage && styles.wrong]}>
        <Icon iconName={iconName} style={styles.icon} />
        <View style={styles.column}>
          <Animated.View style={[styles.label, { transform }]}>
            <Text aria-hidden style={[styles.labelText, !!errorMessage && styles.wrongText]}>
              {label}
            </Text>
          </Animated.View>
          <TextInput
            aria-label={label}
            {...input}
            value={value}
            secureTextEntry={isPassword && !isRevealed}
            autoCapitalize="none"
            onFocus={() => setFocused(true)}
            onBlur={() => setFocused(false)}
            style={styles.input}
          />
        </View>
        {isPassword && (
          <Touchable
            aria-label={isRevealed ? 'Hide password' : 'Show password'}
            hitSlop={12}
            onPress={() => setRevealed(!isRevealed)}
          >
            <Icon iconName={isRevealed ? 'Eye' : 'eye-hide'} style={styles.icon} />
          </Touchable>
        )}
      </View>
      {!!errorMessage && (
        <Text role="alert" style={styles.message}>
          {errorMessage}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 52,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: Colors.badgeGray,
    overflow: 'hidden',
  },
  wrong: { borderColor: Colors.error },
  icon: { fontSize: 20, marginHorizontal: 8, color: Colors.visibility2nd },
  column: { flex: 1, justifyContent: 'center' },
  label: { position: 'absolute', pointerEvents: 'none' },
  labelText: { ...Fonts.weight300_14, color: Colors.badgeGray },
  wrongText: { color: Colors.error },
  // Android would leave room beneath the text by itself, and cut its letters.
  input: { ...Fonts.weight300_14, height: 36, marginTop: 8, paddingVertical: 0 },
  message: { ...Fonts.weight300_12, color: Colors.error, marginVertical: 4 },
});
